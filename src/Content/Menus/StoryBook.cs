namespace Duskfable.Content;

/// <summary>Builds the scene of a story from its pages.</summary>
internal static class StoryBook
{
    /// <param name="music">What it begins with.</param>
    /// <param name="struck">The page that opens with a stroke.</param>
    public static StoryPages Open(string music, int struck, LoadLevel end, params StoryPage[] pages)
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));

        var volume = SoundSettings.Volume;
        var loudness = 0.6f * volume;
        var silent = !SoundSettings.MusicOn;
        var leader = new CotTruyenLeader
        {
            AudioSource_Music_Main = new AudioSource
            {
                Clip = AudioClip.Get(music), Loop = true, PlayOnStart = true, Volume = loudness, Mute = silent,
            },
            AudioSource_Music_Phu = new AudioSource { Loop = true, Mute = silent },
            yah = new AudioSource { Clip = AudioClip.Get("bell"), Volume = volume },
            maxVol = loudness,
        };
        Scene.Add(new Entity("Music").With(leader.AudioSource_Music_Main, leader.AudioSource_Music_Phu, leader.yah, leader));

        var story = new StoryPages
        {
            leader = leader, end = end, struckPage = struck,
            pages = [.. pages.Select(page => page.Picture)], words = [.. pages.Select(page => page.Words)],
            music = [.. pages.Select(page => page.Music is { Length: > 0 } track ? AudioClip.Get(track) : null)],
            silentPage = Array.FindIndex(pages, page => page.Music == ""),
        };
        foreach (var picture in story.pages.Distinct())
            Scene.Add(picture.Hidden());
        Scene.Add(Words(story));
        Scene.Add(new Entity("Story").With(story, end));
        return story;
    }

    private static Entity Words(StoryPages story)
    {
        var caption = Kit.Words("", Palette.Moon, 34).Sized(1480, 110).Aligned(TextAlign.Centre).At(Spot.Bottom, 0, 18);
        var curtain = Kit.Box("Curtain").Filling().With(new Image { Colour = Palette.Backdrop });
        var turn = Kit.Box("TurnPage").Filling().With(new Image { Colour = Color.Transparent, CatchesTouches = true }, new Button())
            .OnClick(story, nameof(StoryPages.Tap));
        var sign = Kit.Picture("glyphs/right", 40).At(Spot.BottomRight, 64, 52).Hidden();
        var end = Kit.Heading("end", Palette.Moon).At(Spot.BottomRight, 64, 46).Hidden();
        // Whoever has watched the story before may leave it.
        var isEnd = story.end.lvToLoad == TitleScene.Name;
        var skip = Kit.Button("Skip", isEnd ? "To the title" : "To the road", Accent.Ember, 400, 92, Kit.KeyCap("Enter"), 38)
            .At(Spot.TopRight, 48, 40).Hidden();
        var cover = Kit.Box("Cover").Filling().With(new Image { Colour = Palette.Backdrop }).Hidden();

        story.caption = caption.Need<Label>();
        story.curtain = curtain.Need<Image>();
        story.turnSign = sign;
        story.endSign = end;
        story.end.skipBtn = skip;
        story.end.blackCover = cover;
        skip.OnClick(story.end, nameof(LoadLevel.Skip));
        return Kit.Screen("StoryCanvas", ScreenLayer.Pages,
            Kit.Box("Strip").Filling(top: 934).With(new Image { Colour = new Color(Palette.Backdrop, 0.82f) }),
            caption, sign, end, curtain, turn, skip, cover);
    }

    /// <summary>A picture that one slowly walks into.</summary>
    public static Entity Closer(this Entity picture) => picture.With(new ComingCloser { ground = Scenery.Floor });
}
