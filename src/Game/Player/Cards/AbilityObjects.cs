namespace Duskfable.Game;

/// <summary>The cards that a stage may deal.</summary>
[Shell]
[Shared]
public partial class AbilityObjects;
