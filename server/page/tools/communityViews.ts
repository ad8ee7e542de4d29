/*
 * Builds the community pages, which show posts and portfolio projects, and handles the forms on
 * them. A like or a reply is stored first, and the answer is the posts page built anew, so the
 * member sees the result at once. The text with the requested ids travels along with each like,
 * which is how the same selection of posts comes back.
 */
import {feedOf, like, reply} from '../../endpoints/posts';
import type {Call} from '../../http/endpoints';
import {type Post, portfolioProjects, posts, profileOf} from '../../records/community';
import {imageUrl} from '../../records/imageUrl';
import {newId} from '../../storage/ids';
import type {Row, Section, ToolView} from '../protocol';

const nameOf = ({records}: Call, id: string) => profileOf(records, id)?.full_name ?? 'A member';

/**
 * Shows a post in full only if its id is the whole request. In a list, or in the feed where the
 * request is empty, replies are just counted, with a link to the post on its own.
 */
function postSection(call: Call, post: Post, opportunity_ids: string): Section {
  const {_id, looking_for, description, location, replies, liked_by, creator_id, status} = post;
  const isLiked = liked_by.includes(call.caller._id);
  const isAlone = opportunity_ids === _id;
  const rows: Row[] = [
    {name: nameOf(call, creator_id), detail: [location, description].filter(Boolean).join(' · ')},
    ...(isAlone ? replies.map(({sender_id, data}) => ({name: nameOf(call, sender_id), detail: data.html_body})) : []),
    ...(isAlone && status !== 'active' ? [{name: 'Replying disabled by author'}] : []),
    {
      name: isLiked ? 'Unlike' : 'Like',
      value: String(liked_by.length),
      send: {
        path: `/app/api/opportunity/${_id}/like`,
        entries: {status: isLiked ? 'unliked' : 'liked', opportunity_ids},
      },
    },
  ];
  const open = {path: `/app/api/tool/opportunities?opportunity_ids=${_id}`};
  if (!isAlone) rows.push({name: 'Replies', value: String(replies.length), send: open});
  return {title: looking_for, rows};
}

/** The member can reply if only one post is shown, and it is open. */
export const opportunities = (call: Call) => postsPage(call, call.input.textOr('opportunity_ids', '') ?? '');

function postsPage(call: Call, asked: string): ToolView {
  // An empty request splits into one empty text, which the filter removes. Without that step, the
  // feed would never be shown.
  const ids = asked.split(',').filter(Boolean);
  // Ids without a record are left out, so a list can be shorter than what was asked for.
  const shown = ids.length ? ids.flatMap(id => call.records.get(posts, id) ?? []) : feedOf(call);
  // With no post at all, this is false and there is no form. The form also needs exactly one id,
  // so the first post is then the only one.
  const isOpen = shown[0]?.status === 'active';
  return {
    title: 'Opportunities',
    sections: shown.map(post => postSection(call, post, asked)),
    nothing: ids.length ? 'This opportunity is no longer available.' : 'There are no opportunities for you right now.',
    ...(ids.length === 1 &&
      isOpen && {
        form: {
          path: `/app/api/opportunity/${ids[0]}/reply`,
          fields: [{name: 'comment_body', label: 'Your reply', value: ''}],
          text: 'Reply',
        },
      }),
  };
}

/** Without an id, it is a form for a new project of the member. */
export function networkProject(call: Call): ToolView {
  // A missing id and an unknown one end differently: the first gives the form, the second a text
  // that the project is no longer available.
  const id = call.input.textOr('project', null);
  if (!id) {
    const fields = [
      {name: 'project_name', label: 'Project name', value: ''},
      {name: 'location', label: 'Location', value: ''},
    ];
    const form = {path: '/app/api/network_project', fields, text: 'Publish'};
    return {title: 'A new project', sections: [], nothing: 'Show the community what you do.', form};
  }
  const project = call.records.get(portfolioProjects, id);
  if (!project) return {title: 'Project', sections: [], nothing: 'This project is no longer available.'};
  const {project_name, description, location, creator_id, gallery_assets} = project;
  return {
    title: project_name,
    sections: [{title: nameOf(call, creator_id), rows: [{name: location, detail: description}]}],
    nothing: '',
    pictures: gallery_assets.flatMap(image => imageUrl(image) ?? []),
  };
}

/**
 * The form asks for a name and a location only. The other fields get fixed or empty values, so
 * that the record is complete, and the creator is always the caller.
 */
function publishProject(call: Call) {
  const {records, caller, input} = call;
  records.put(portfolioProjects, {
    _id: newId(),
    creator_id: caller._id,
    created_at: new Date().toISOString(),
    project_name: input.text('project_name'),
    project_date: null,
    project_type: 'Wedding',
    description: '',
    location: input.text('location'),
    coordinates: null,
    default_cover_image_id: '',
    gallery_assets: [],
  });
  return {
    title: 'Your project is published',
    sections: [],
    nothing: 'The community can find it on your profile.',
  };
}

export const communityPageEndpoints = {
  'POST /app/api/opportunity/:post/like'(call: Call) {
    // The like has to be stored before the page is built, or the old count and button would be
    // shown.
    like(call);
    return opportunities(call);
  },
  'POST /app/api/opportunity/:post/reply'(call: Call) {
    reply(call);
    // The id comes from the path, so the page shows this post alone, with its replies.
    return postsPage(call, call.params.post);
  },
  'POST /app/api/network_project': publishProject,
};
