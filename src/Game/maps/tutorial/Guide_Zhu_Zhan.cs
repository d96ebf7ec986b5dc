namespace EmberWilds;

/// <summary>A helper whom the player meets in one zone of the foundry and loses in another.</summary>
public class Guide_Zhu_Zhan : PlayerZone
{
    private const int Helper = 1;

    /// <summary>Only zones of kind 1 do anything.</summary>
    public int type = Helper;

    /// <summary>True where the player meets the helper, false where he loses him.</summary>
    public bool isStart = true;

    public Collider? box;

    /// <summary>The figure of the helper until the player meets him.</summary>
    public SceneObject? initNpc;

    protected override void Awake()
    {
        if (type != Helper || Registry.Player is not { OwnsShelter: true })
            return;
        Object.Active = false;
        initNpc?.Active = false;
    }

    protected override void PlayerEnters()
    {
        if (type != Helper || Registry.Player.OwnsShelter)
            return;
        if (isStart)
            Meet();
        else if (Registry.OtherPlayerObject is { Exists: true })
            Part();
    }

    /// <summary>Switches off the helper's special appearance, shots and damage, which later partners would have otherwise.</summary>
    protected override void OnDestroy() => Registry.IsWithTutorialHelper = false;

    private static void Part()
    {
        Registry.OtherPlayerActor!.destroyNow();
        PassingWords.Line[] lines =
        [
            new(LangUtil.getStr("刚刚那个幸存者不知所踪，希望他安全。"), Seconds: 4),
            new("鞋印出了边门。跟丹尼尔一样，送一段就走。", Seconds: 4),
        ];
        Timeline.Plan(seconds: 3.1f, () => Registry.CurrentMap?.PassingWords.AddFleeting(lines));
    }

    private void Meet()
    {
        box?.Enabled = false;
        Registry.IsWithTutorialHelper = true;
        Registry.Hero.Movement.stopMove();
        Announce.To(() => Registry.Hud.WorldMap?.OpenPartners(PartnerFor.Foundry));
        initNpc?.Active = false;
    }
}
