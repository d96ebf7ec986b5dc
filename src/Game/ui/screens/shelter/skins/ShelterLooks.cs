namespace EmberWilds;

/// <summary>Shows a facility in a window as it stands in the shelter.</summary>
public static class ShelterLooks
{
    [PictureName]
    public const string MotorWreck = "shelter-looks#motor_wreck";

    [PictureName]
    public const string ScienceWreck = "shelter-looks#science_wreck";

    private static readonly string[] Facilities =
    [
        "science",
        "motor",
        "maker",
        "shop",
        "base",
        "rank",
        "stone",
        "sleep",
        "pig",
        "mail",
        "rock",
    ];

    /// <param name="number">The number of the skin; 0 is the plain one.</param>
    [PictureName]
    public static string Of([CheckedWith("1..11")] int group, [CheckedWith("0..7")] int number) =>
        $"shelter-looks#{Facilities[group - 1]}_{Math.Min(number, LastOf(group))}";

    private static int LastOf(int group) => group == SkinGroup.LetterBox ? 5 : 4;

    /// <summary>Shows a facility in the skin that it has in the shelter where the player is.</summary>
    public static void ShowWornLook(Image image, int group)
    {
        int number = Registry.IsVisiting
            ? Registry.HostsSkins.GetValueOrDefault(group)
            : Registry.Account.Skins.WornSkin(group);
        Stand(image, Of(group, Math.Max(0, number)));
    }

    /// <summary>Shows a picture in its own size, with the middle of its lower edge at the image's place.</summary>
    public static void Stand(Image image, [PictureName] string art)
    {
        image.Art = art;
        image.Size = image.ArtSize;
        image.Pivot = new(0.5f, 0);
    }
}
