console.log('ground');
