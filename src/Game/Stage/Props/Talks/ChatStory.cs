namespace Duskfable.Game;

/// <summary>Ends a talk by the fight ("chiến") that it led to.</summary>
public class ChatStory : Component
{
    public Entity orochi;

    public void Chien() => orochi.Send("ChienLuon", required: true);
}
