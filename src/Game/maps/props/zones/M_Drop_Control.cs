namespace EmberWilds;

/// <summary>Makes loot fall close to where it comes from while the player is here.</summary>
public class M_Drop_Control : PlayerZone
{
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

    /// <summary>Lets loot fall as usual again when the map ends.</summary>
    protected override void OnDestroy() => PlayerLeaves();
}
