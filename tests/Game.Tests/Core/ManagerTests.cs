using System.Reflection;

namespace Duskfable.Game.Tests.Core;

public sealed class ManagerTests : ContentTests
{
    private static readonly Type[] Types = typeof(Managers).Assembly.GetTypes();
    private static readonly PropertyInfo[] Instances = [.. Types.Select(type => type.GetProperty("Instance")).OfType<PropertyInfo>()];

    [Fact]
    public void Only_a_manager_itself_says_who_it_is()
    {
        Assert.DoesNotContain(Types, type => type.GetField("Instance") != null);
        Assert.DoesNotContain(Instances, instance => instance.SetMethod is { IsPublic: true });
    }

    [Fact]
    public void None_is_known_any_more_once_its_scene_is_over()
    {
        using var host = new Host(new HostOptions { Scene = SelectScene.Name });
        host.Step();
        var ofTheMenu = MenuUIManager.Instance;
        Assert.NotNull(ofTheMenu);

        Scene.Load(EffectsScene.Name);
        host.Step(2);
        Assert.True(ofTheMenu == null);
        Assert.DoesNotContain(Instances, instance => instance.GetValue(null) is Component known && known == null);
        Assert.NotNull(CharacterStats.Instance);
    }
}
