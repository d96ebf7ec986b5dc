namespace EmberWilds;

/// <summary>One title and how far it is earned; the flags are 0 or 1: earned, worn, shown to others, and newly earned.</summary>
public partial class TitleObj(
    GDETitleRootData root,
    int cur_progress,
    int isEarned,
    int isWorn,
    int isShown,
    int isNews
)
{
    public GDETitleRootData baseData = root;
    public int lock_type = isEarned,
        cur_progress = cur_progress,
        is_equip = isWorn,
        is_view = isShown,
        is_check_point = isNews;

    public bool IsEarned => lock_type == 1;
    public bool IsNews => is_check_point == 1;
}
