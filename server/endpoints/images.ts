/*
 * Changes one picture of the caller's company, wherever it is stored. `findImage` searches the
 * cover images first and then the classic files, and returns the picture with a function that
 * writes it back to the same place. The endpoint can therefore merge and save without knowing
 * which of the two it was.
 */
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {classicFiles, latestVersion, withContent} from '../records/classicFiles';
import {companies} from '../records/companies';
import {type Image, imageFrom} from '../records/images';

/** `keep` saves the changed image in its place. */
function findImage({records, company, params}: Call): {held: Image; keep: (image: Image) => void} {
  const held = company.cover_images.find(({_id}) => _id === params.image);
  if (held) {
    const keep = (changed: Image) => {
      const cover_images = company.cover_images.map(image => (image === held ? changed : image));
      records.change(companies, company._id, {cover_images});
    };
    return {held, keep};
  }
  for (const file of records.all(classicFiles, {company_id: company._id})) {
    // Only the latest version of a file is searched, so a picture that an older version alone
    // contains isn't found.
    const {workspace_file_image} = latestVersion(file).content;
    if (workspace_file_image?._id !== params.image) continue;
    const keep = (changed: Image) =>
      void records.change(classicFiles, file._id, withContent(file, {workspace_file_image: changed}));
    return {held: workspace_file_image, keep};
  }
  throw notFound('This picture');
}

export const imageEndpoints = forMembers({
  'PUT images/:image': call => {
    const {held, keep} = findImage(call);
    // The held values fill in what the input lacks, and `_id` comes last so that neither the input
    // nor `imageFrom` can replace it.
    const changed = {...held, ...imageFrom({...held, ...call.input.all}), _id: held._id};
    keep(changed);
    return [changed];
  },
});
