namespace EmberWilds;

// Chapters by difficulty
public static partial class Util
{
    /// <summary>How many chapters a difficulty has.</summary>
    public static int getCurDifOpenMaxChapterNumber(int dif) => dif switch
    {
        1 => Consts.const_cur_version_dif_1_chapter_open_number,
        2 => Consts.const_cur_version_dif_2_chapter_open_number,
        3 => Consts.const_cur_version_dif_3_chapter_open_number,
        _ => Consts.const_cur_version_dif_0_chapter_open_number,
    };
}
