using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>The records of the cards.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(AbilityObjects))]
public sealed partial class CardsJson : JsonSerializerContext
{
#pragma warning disable CA2255 // whoever reads a record first must find it known
    [ModuleInitializer]
    internal static void Register() => Json.Use(Default);
#pragma warning restore CA2255
}
