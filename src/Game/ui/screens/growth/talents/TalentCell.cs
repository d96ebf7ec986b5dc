namespace EmberWilds;

/// <summary>A place in the tree of talents: its badges, and the pipe to the next row.</summary>
public class TalentCell : Component
{
    public SceneObject arrow,
        arrow_lit;

    public IEnumerable<UI_TalentItem> Badges => Object.AllBelow<UI_TalentItem>();

    public void Show()
    {
        foreach (var badge in Badges)
            badge.updateInfo();
        arrow.Active = Badges.First().Talent.row < TalentRules.Rows;
        arrow_lit.Active = Badges.Any(badge => TalentRules.IsAtTop(badge.Talent));
    }
}
