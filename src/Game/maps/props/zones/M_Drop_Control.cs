namespace EmberWilds;

/// <summary>While the player is here loot falls straight down: for narrow and moving floors.</summary>
public class M_Drop_Control : PlayerZone
{
    /// <summary>Only noted, for scripts: blood stays all the same.</summary>
    public bool is_no_drop_blood;
    public bool is_drop_item_in_place;
    public DropControlInfo? curSetInfo;

    protected override void PlayerEnters()
    {
        curSetInfo = new DropControlInfo(is_no_drop_blood, is_drop_item_in_place);
        Registry.Hero.addDropControlInfo(curSetInfo);
    }

    protected override void PlayerLeaves()
    {
        if (curSetInfo != null)
            Registry.Hero.delDropControlInfo(curSetInfo);
        curSetInfo = null;
    }

    /// <summary>Who sets out on a journey leaves no zone any more.</summary>
    protected override void OnDestroy() => PlayerLeaves();
}
