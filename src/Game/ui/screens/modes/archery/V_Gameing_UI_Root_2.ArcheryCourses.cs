namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const float CourseHeight = 70;

    public SceneObject speed_battle_chapter_grid,
        speedBattleChapterItemPb;

    public ScrollView speed_battle_chapter_scroll;
    public Grid ui_speed_battle_chapter_grid;
    public List<UI_SpeedChater> speed_battle_chapter_js_list = [];

    private RowList<UI_SpeedChater> Courses =>
        field ??= new(speedBattleChapterItemPb, ui_speed_battle_chapter_grid, speed_battle_chapter_js_list);

    /// <summary>The highest difficulty that is open; the last one when all were won.</summary>
    private static int OpenCourse => Math.Clamp(Registry.Account.OpenArcheryCourses, 1, ArcheryCourse.Count);

    /// <summary>The difficulty whose rewards a sweep brings: the highest one that was won; 0 for none.</summary>
    private static int SweptCourse => Registry.Account.OpenArcheryCourses - 1;

    public void updateSpeedInfo(int courseNumber) =>
        speed_battle_chapter_tip.Text = LangUtil.getStr(
            "当前难度{0}，层级上限{1}",
            $"{courseNumber}",
            $"{new ArcheryCourse(courseNumber).Floors}"
        );

    private void ShowCourses()
    {
        Courses.Fill(Enumerable.Range(1, ArcheryCourse.Count), (row, course) => row.updateInfo(course));
        Util.scroll(speed_battle_chapter_scroll, firstCell: OpenCourse, CourseHeight);
        speed_battle_chapter_js_list[OpenCourse - 1].OnClick();
    }
}
