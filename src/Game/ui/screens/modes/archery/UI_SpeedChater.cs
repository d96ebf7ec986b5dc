/*
 * Shows one difficulty of the archery challenge and makes it the chosen one when clicked. The
 * updateInfo method fills the row from an ArcheryCourse and the number of open courses. OnClick
 * turns locked rows away; for an open one it updates the choice, the window's tip and the course
 * number in Registry, from which a run is later started.
 */
namespace EmberWilds;

/// <summary>A difficulty in the list of the archery challenge.</summary>
public sealed class UI_SpeedChater : Component, IChoosable, ITouched
{
    private static readonly Colour Open = Colour.FromBytes(86, 234, 255),
        Chosen = Colour.FromBytes(48, 255, 143),
        Locked = new(0.5f, 0.5f, 0.5f);

    /// <summary>The difficulty, from 1.</summary>
    public int chapter_id;
    public Image chapter_icon;
    public SceneObject choose_img;
    public Label title,
        desc,
        opens_txt;
    public SceneObject lock_icon;

    /// <summary>
    /// With 3 open courses, rows 1 to 3 are open and row 4 is locked.
    /// </summary>
    private bool IsOpen => chapter_id <= Registry.Account.OpenArcheryCourses;

    public void updateInfo(int courseNumber)
    {
        chapter_id = courseNumber;
        var course = new ArcheryCourse(chapter_id);
        chapter_icon.Art = course.Icon;
        chapter_icon.Tint = IsOpen ? Colour.White : Locked;
        title.Text = LangUtil.getStr("难度") + chapter_id;
        desc.Text = course.Floors + LangUtil.getStr("层");
        // An open row passes null, as it has no obstacle to tell; locked row 4 names difficulty 3
        // as the one to clear first.
        lock_icon.Active = KeyRefusals.Tell(
            IsOpen ? null : LangUtil.getStr("先通关难度{0}", $"{courseNumber - 1}"),
            opens_txt
        );
        Write(IsOpen ? Open : Locked);
    }

    public void OnClick()
    {
        if (!IsOpen)
        {
            Announce.Toast("通关上个难度最高层级后，解锁该难度");
            return;
        }
        RowList.Choose(ref Registry.ChosenArcheryCourse, this);
        Registry.RewardWindows.updateSpeedInfo(chapter_id);
        Registry.ArcheryCourseNumber = chapter_id;
    }

    public void showChooseBg()
    {
        choose_img.Active = true;
        Write(Chosen);
    }

    public void hideChooseBg()
    {
        choose_img.Active = false;
        // The open colour is right here because OnClick lets only open rows be chosen.
        Write(Open);
    }

    private void Write(Colour colour) => title.Tint = desc.Tint = colour;
}
