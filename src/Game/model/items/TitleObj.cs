namespace EmberWilds;

/// <summary>One title and how far it is earned; the flags are 0 or 1: earned, worn, shown to others, and newly earned.</summary>
public partial class TitleObj(
    GDETitleRootData root,
    int cur_progress,
    int lock_type,
    int is_equip,
    int is_view,
    int is_check_point
)
{
    public GDETitleRootData baseData = root;
    public int lock_type = lock_type,
        cur_progress = cur_progress,
        is_equip = is_equip,
        is_view = is_view,
        is_check_point = is_check_point;
}
