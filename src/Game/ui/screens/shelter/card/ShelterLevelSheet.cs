namespace EmberWilds;

/// <summary>What one level of the shelter allows.</summary>
public class ShelterLevelSheet : Component
{
    public Label title;

    [Count(4)]
    public Label[] lines;

    public void Show(int level, bool isNext)
    {
        bool isBeyondTop = level > ShelterUpgrade.TopLevel;
        title.Text = isBeyondTop ? LangUtil.getStr("已满级") : ItemSlot.Level(level);
        string[] allowed = isBeyondTop
            ? ShelterUpgrade.Allows(ShelterUpgrade.TopLevel, false)
            : ShelterUpgrade.Allows(level, isNext);
        foreach (var (line, text) in lines.Zip(allowed))
            line.Text = text;
    }
}
