/*
 * Decides what a hit by the player sets off. targetHurtNowByPlayer first drops hits that may set
 * off nothing, then rolls worn gear and, outside survival, carried gear, ball volleys and cores.
 * The rolls themselves are made by HitBody, which keeps its own rest times for affixes and
 * accessories, while volleys and cores have theirs here. Rest times are points on the game clock,
 * compared with Clock.Now.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float ProcRestSeconds = 0.1f,
        HitsWithoutProcsInCrowdsPercent = 50;

    /// <summary>Game time before which the player's hits set nothing off.</summary>
    public float castByHurtTime;

    /// <summary>Game times before which gems and accessories set off no volley.</summary>
    public float nextCanFireByRock,
        nextCanFireByStone;
    /// <summary>
    /// Game time after which a core may be cast again.
    /// </summary>
    public float nextCanFireByCore;

    /// <summary>Seconds for which gems, accessories and cores rest after they have set something off.</summary>
    public float nextCanFireByRockTip = 0.5f,
        nextCanFireByStoneTip = 0.5f,
        nextCanFireByCoreTip = 0.5f;

    public SceneObject player_light_ball_pb;

    public SceneObject player_fire_ball_pb,
        player_ice_ball_pb;

    public SceneObject player_boom_ball_pb;

    /// <summary>The template of a cloud of smoke.</summary>
    public SceneObject player_smoke_ball_pb;

    /// <param name="monster">The monster that was hit; null when it was a thing.</param>
    public void targetHurtNowByPlayer(Vector2 hitAt, V_Monster? monster = null)
    {
        if (Registry.IsDriving || Registry.IsPlayerDead)
            return;
        // In these modes half of the hits end here, and they don't start the rest below.
        if (
            (IsInModeWithRunBuffs && World.Chance.Percent(HitsWithoutProcsInCrowdsPercent))
            || castByHurtTime > Clock.Now
        )
            return;
        // The rest starts whether or not anything goes off: after a hit at 5.0 seconds, one at
        // 5.05 is ignored and one at 5.2 rolls again.
        castByHurtTime = Clock.Now + ProcRestSeconds;
        RollWornGear(hitAt, monster);
        if (Registry.IsInSurvival)
            return;
        RollCarriedGear(hitAt, monster);
        RollVolleys();
        bool mayCastCore = Registry.Player.curLevel >= Consts.CoresOpenAt && Clock.Now > nextCanFireByCore;
        // Only a core that goes off starts the rest; a failed roll leaves the next hit free to
        // try.
        if (mayCastCore && HitBody.RollCores(hitAt, monster))
            nextCanFireByCore = Clock.Now + nextCanFireByCoreTip;
    }

    public void RollProcs(Vector2 hitAt, V_Monster? monster = null) => targetHurtNowByPlayer(hitAt, monster);

    /// <summary>
    /// The order matters: items share the rest times of one HitBody, so once the weapon's affix has
    /// helped the player, the helping affixes of his armour are passed over for this hit.
    /// </summary>
    private void RollWornGear(Vector2 pos, V_Monster? monster)
    {
        var body = HitBody;
        // In a mech the weapon in hand sets nothing off, though the pieces in the equipment slots
        // still do.
        if (!IsMech && Registry.Player.Weapons.InHand is { } weapon)
        {
            body.RollAffixes(weapon.Item, pos, monster);
            body.RollStones(weapon.Item, monster);
            // The tutorial's lent sword throws no flying swords.
            bool isLent = weapon.Item.Key == V_Gameing_UI_Root.TutorialWeapon;
            if (WeaponFamily.IsLightSword(weapon.Record.sub_type) && !isLent)
                // BallKind gives a flying sword the number of its weapon's family
                body.playSkill_cast_ball(weapon.Record.sub_type);
        }
        foreach (var piece in Registry.Player.Equipment.Slots)
        {
            // Affixes of armour do nothing to the monster itself
            body.RollAffixes(piece?.Item, pos, monster: null);
            // Accessories do get the monster, since sticky bombs and smoke need one. Empty slots
            // pass null, which both calls accept.
            body.RollStones(piece?.Item, monster);
        }
    }

    private void RollCarriedGear(Vector2 pos, V_Monster? monster)
    {
        var body = HitBody;
        foreach (var part in Registry.Player.Mech.Parts)
            body.RollStones(part?.Item, monster);
        foreach (var pair in Registry.Player.Wings.WingArr)
            body.RollStones(pair, monster);
        foreach (var pet in Registry.Player.Pets.InSlots)
        {
            body.RollAffixes(pet, pos, monster);
            body.RollStones(pet, monster);
        }
        foreach (var tool in Registry.Player.BodyTools.Fitted)
            body.RollAffixes(tool, pos, monster);
        // Leaves the method, so gear that doesn't depend on the kits' level has to be rolled above
        // this line.
        if (Registry.Player.curLevel < Consts.KitsOpenAt)
            return;
        foreach (var kit in Registry.Player.Kits.Fitted)
            body.RollAffixes(kit, pos, monster);
    }

    private void RollVolleys()
    {
        var body = HitBody;
        var stats = Registry.Player;
        // RollVolley stands last because it has effects: it must not run while the level is too
        // low or the rest lasts. The rest begins only if it returns true.
        if (
            stats.curLevel >= Consts.GemsOpenAt
            && Clock.Now > nextCanFireByRock
            && body.RollVolley(
                mostLightning: stats.curCastLightBallByRockCount,
                mostFire: stats.curCastFireBallByRockCount,
                mostIce: stats.curCastIceBallByRockCount
            )
        )
            nextCanFireByRock = Clock.Now + nextCanFireByRockTip;
        // The same pattern with a clock of its own and no level to reach, so gems and accessories
        // can both fire on one hit.
        if (
            Clock.Now > nextCanFireByStone
            && body.RollVolley(
                mostLightning: stats.curCastLightBallByStoneCount,
                mostFire: stats.curCastFireBallByStoneCount,
                mostIce: stats.curCastIceBallByStoneCount
            )
        )
            nextCanFireByStone = Clock.Now + nextCanFireByStoneTip;
    }
}
