namespace Duskfable.Benchmarks;

internal sealed class PeopleFrame() : SceneFrame("village")
{
    public override string What => "a frame of a street full of people with quests, over a step of 300 bodies in the physics library alone";
    public override double Limit => 0.25;
}
