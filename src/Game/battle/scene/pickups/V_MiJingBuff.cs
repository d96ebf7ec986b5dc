/*
 * Gives the player a buff on touch, or opens a choice of buffs. Each spawn runs reset, which locks
 * the pickup for half a second and then widens its reach in two steps, unless the player is in a
 * rescue. A touch leads to PickUpThis, which plays the rise and fade, hands the object back to the
 * pool and calls Empower.
 */
namespace EmberWilds;

/// <summary>A pickup that strengthens the player as soon as he touches it.</summary>
public class V_MiJingBuff : Component
{
    private const float ReadySeconds = 0.5f,
        WiderSeconds = 2.5f,
        WidestSeconds = 6.5f,
        Wider = 1.8f,
        Widest = 2.6f,
        HealedShare = 0.15f,
        Rise = 0.2f,
        RiseSeconds = 0.3f,
        GoneSeconds = 0.35f;

    public MiJingBuff curMiJingBuff;
    public Collider box;
    public Sprite sp;
    public bool isPicking;

    /// <summary>Game time from which the pickup can be taken.</summary>
    public float canPickTime;
    public float initBoxRadius;

    public void reset()
    {
        // 0 means not measured yet. Later resets must not measure again, since the box may have
        // been widened by then.
        if (initBoxRadius == 0)
            initBoxRadius = box.Radius;
        sp.Tint = Colour.White;
        isPicking = box.Enabled = false;
        canPickTime = Clock.Now + ReadySeconds;
        box.Radius = initBoxRadius;
        After(ReadySeconds, enableBox);
        if (Registry.IsInRescue)
            return;
        After(WiderSeconds, () => box.Radius = Wider * initBoxRadius);
        After(WidestSeconds, () => box.Radius = Widest * initBoxRadius);
    }

    public void enableBox()
    {
        // Switching off and on makes a player who already stands there count as a new touch.
        box.Enabled = false;
        box.Enabled = true;
    }

    public void PickUpThis()
    {
        if (isPicking || Clock.Now < canPickTime)
            return;
        if (curMiJingBuff == MiJingBuff.ying_jiu)
        {
            Object.Active = false;
            Registry.Hud.openBuffChoose(isAtStart: false);
            return;
        }
        (isPicking, box.Enabled) = (true, false);
        World.Tweens.MoveY(Object, Position.Y + Rise, RiseSeconds).Ease(Ease.OutCubic);
        World.Tweens.Fade(sp, toAlpha: 0, RiseSeconds).Ease(Ease.InCubic);
        // The 0.35 s outlast the 0.3 s tweens, which despawn would otherwise cut short.
        After(GoneSeconds, () => UltimatePool.despawn(Object));
        Empower(Registry.Player);
    }

    protected override void Start()
    {
        // A radius that is already known shows that OnSpawned has run reset, and a second run
        // would start the timers twice.
        if (initBoxRadius == 0)
            reset();
    }

    protected override void OnSpawned() => reset();

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object is { Tag: "player_tag", Name: "player_body_pick_box" })
            PickUpThis();
    }

    private void Empower(PlayerObj player)
    {
        string buff = curMiJingBuff.ToString();
        // The health buff also heals 15% of maxHp, read before the buff is added: 150 for a
        // maximum of 1000.
        if (buff == BuffKey.FoundHealthUp)
        {
            int healed = RoundUp.Share(HealedShare, player.maxHp);
            player.changeHp(healed);
            NumberUtil.showPlayerDamage(new DamageObj(HitKind.Heal, healed), FighterId.Player);
        }
        player.addBuff(new BuffObj(buff, BuffObj.SecondsOfRecord));
    }
}
