/*
 * Fills one sheet with the lines that ShelterUpgrade.Allows gives for a level. On the next level's
 * sheet it also tints the lines that differ from the level before. The texts must be written
 * first, since MarkGains compares what the labels hold.
 */
namespace EmberWilds;

/// <summary>The sheet that says what one level of the shelter allows.</summary>
public class ShelterLevelSheet : Component
{
    private static readonly Colour Gained = Colour.FromBytes(141, 240, 106);

    public Label title;
    public Image house;

    [Count(4)]
    public Label[] lines;

    /// <param name="isNext">True for the next level.</param>
    public void Show(int level, bool isNext)
    {
        bool isBeyondTop = level > ShelterUpgrade.TopLevel;
        ShelterLooks.ShowWornLook(house, SkinGroup.Shelter);
        title.Text = isBeyondTop ? LangUtil.getStr("已满级") : ItemSlot.Level(level);
        // One level past the top, the top level's lines are shown. MarkGains then compares them
        // with themselves, so they stay white.
        string[] allowed = isBeyondTop
            ? ShelterUpgrade.Allows(ShelterUpgrade.TopLevel, isNext: false)
            : ShelterUpgrade.Allows(level, isNext);
        foreach (var (line, text) in lines.Zip(allowed))
            line.Text = text;
        if (isNext)
            MarkGains(ShelterUpgrade.Allows(level - 1, isNext: false));
    }

    private void MarkGains(string[] before)
    {
        foreach (var (line, old) in lines.Zip(before))
            line.Tint = line.Text == old ? Colour.White : Gained;
    }
}
