namespace Duskfable.Game;

/// <summary>A character whose profile stands further down in its file; <see cref="QuestFile.Link"/> puts it in.</summary>
public sealed class ProfileByName() : ByName<NPCProfileData>(id => new NPCProfileData { profileId = id }, profile => profile.profileId);
