using System.Text.Json;

namespace Duskfable.Game;

/// <summary>Lets data name a drawing: "icons/fire" is art/icons/fire.svg.</summary>
public sealed class SpriteByName() : ByName<Sprite>(
    name => Pictures.Find(name)?.Keep() ?? throw new JsonException($"There is no drawing art/{name}.svg."), sprite => sprite.Name);
