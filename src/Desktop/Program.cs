Duskfable.Content.Registry.RegisterAll();
