using System.Reflection;

namespace Duskfable.Game.Tests.Screens;

public sealed class MissingFieldTests : ContentTests
{
    /// <summary>What is hit as enemies are but has no figure, and the way of rewards, whose pop-up only menus have.</summary>
    private static readonly Type[] Incomplete = [typeof(StrawMan), typeof(DaCanDuong2), typeof(ReceiveItemManager)];

    /// <summary>A field that may stay empty is declared with a question mark.</summary>
    [Fact]
    public void Scenes_fill_the_fields_that_their_components_rely_on()
    {
        var nullability = new NullabilityInfoContext();
        var missing = new SortedSet<string>(StringComparer.Ordinal);
        // Other tests register scenes of their own, whose names have spaces.
        foreach (var scene in SceneLoader.Names.Where(name => !name.Contains(' ')))
        {
            using var game = new Host(new HostOptions { Scene = scene });
            game.Step(15);
            foreach (var component in Scene.All<Component>().Where(component => !Incomplete.Contains(component.GetType())))
                foreach (var field in component.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance))
                    if (!field.IsPrivate && !field.FieldType.IsValueType && field.GetValue(component) is null
                        && nullability.Create(field).ReadState == NullabilityState.NotNull)
                        missing.Add($"{field.DeclaringType!.Name}.{field.Name} in {scene}");
        }
        Assert.Empty(missing);
    }
}
