namespace EmberWilds;

/// <summary>The destinations of the survivors' missions.</summary>
public static class Destination
{
    /// <summary>The chapters whose pictures the missions show, by the number of the mission.</summary>
    private static readonly int[] Chapters = [11, 9, 18, 5, 4, 10, 6, 17, 10, 14, 12, 2, 15];

    [PictureName]
    public static string PictureOf(SurviorQuestObj mission) => ChapterLooks.Large(ChapterOf(mission.Key));

    [PictureName]
    public static string SmallPictureOf(SurviorQuestObj mission) => ChapterLooks.Small(ChapterOf(mission.Key));

    /// <param name="key">The name of the mission's record, which ends with the mission's number.</param>
    private static int ChapterOf(string key) =>
        Chapters[
            (int.Parse(key.Split('_')[^1], System.Globalization.CultureInfo.InvariantCulture) - 1)
                % Chapters.Length
        ];
}
