namespace EmberWilds;

/// <summary>Balance constants: plain names of what there is, and of the levels that open modes.</summary>
static partial class Consts
{
    /// <summary>The first difficulties leave out some of the last chapters.</summary>
    public const int LastChapter = const_cur_version_dif_0_chapter_open_number;
    public const int LastDifficulty = const_cur_version_difficult_open_number;

    public const int RealmsOpenAt = mi_jing_open_level;
    public const int LimitOpensAt = const_ji_xian_sys_open_level;
    public const int MechOpensAt = const_ji_jia_open_level;
    public const int LumberCampOpensAt = fa_mu_open_level;
    public const int GraveyardOpensAt = const_mu_di_open_level;
    public const int RainbowOpensAt = cai_hong_open_level;
    public const int MechRaisingOpensAt = const_ji_jia_enhance_open_level;
}
