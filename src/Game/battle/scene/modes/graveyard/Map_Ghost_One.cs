/*
 * A spirit bobs at its place until the player touches it, then drops its content or releases a
 * little boss, rises, fades and switches itself off. What it holds must be set through init
 * beforehand, because an empty dropSerObj means a monster. Map_Mu_Di_Load reads IsTouched for the
 * progress line and the Active state for the door, so both have to change here.
 */
namespace EmberWilds;

/// <summary>A spirit of the graveyard.</summary>
public class Map_Ghost_One : PlayerZone
{
    public const int Things = 1,
        Gold = 2,
        Coins = 4,
        Monster = 6;
    private const int LevelsBelowPlayer = 5;
    private const float BobDepth = 0.2f,
        BobSeconds = 3,
        LongestBobSeconds = 4,
        RiseHeight = 1,
        RiseSeconds = 1;

    /// <summary>The monsters that a spirit may hide.</summary>
    public SceneObject[] monsterObjArr = [];
    public SceneObject spawnStartPos;
    public Sprite sp;
    public DropSerObj? dropSerObj;
    public bool isFire;
    /// <summary>
    /// Another name for the same storage as isFire; writing one changes the other.
    /// </summary>
    public ref bool IsTouched => ref isFire;

    private Vector2 initPos;
    private bool sinksNext = true;
    private float _secondsToNextBob;

    public void init(int kind) =>
        dropSerObj = kind switch
        {
            Things => SupplyBox.Roll("ghost_normal_drop"),
            Gold => SupplyBox.Roll("ghost_gold_drop"),
            Coins => SupplyBox.Roll("ghost_coin_drop"),
            Monster => null,
            _ => dropSerObj,
        };

    protected override void Awake() => initPos = Object.LocalPosition;

    protected override void Update()
    {
        // After the touch the timer no longer runs, as a further bob would go through Float and
        // kill the rising movement.
        if (IsTouched || (_secondsToNextBob -= Clock.RealDelta) > 0)
            return;
        // The pause of 3 to 4 seconds is never shorter than the movement of 3 seconds, so a bob
        // can end before the next begins. Targets are taken from initPos, so the spirit does not
        // drift.
        _secondsToNextBob = Util.rndFloat(BobSeconds, LongestBobSeconds);
        Float(initPos.Y - (sinksNext ? BobDepth : 0), BobSeconds);
        sinksNext = !sinksNext;
    }

    protected override void PlayerEnters()
    {
        if (IsTouched)
            return;
        // While enemies are left the spirit stays untouched and keeps its content for a later
        // touch.
        if (!Util.IsAreaCleared())
        {
            Announce.Toast("先消灭掉敌人，再触碰精灵");
            return;
        }
        // Set before the reward, so that entering again while the spirit fades brings nothing
        // more.
        IsTouched = true;
        if (dropSerObj != null)
            Util.dropItem(Object, dropSerObj);
        else
            ReleaseMonster();
        // Rises from its present height, which may be in the middle of a bob, to avoid a jump.
        Float(Object.LocalPosition.Y + RiseHeight, RiseSeconds);
        World.Tweens.Fade(sp, toAlpha: 0, RiseSeconds).Ease(Ease.Linear);
        After(RiseSeconds, () => Object.Active = false);
    }

    private void Float(float toHeight, float seconds)
    {
        World.Tweens.Kill(Object);
        World.Tweens.MoveLocalY(Object, toHeight, seconds).Ease(Ease.InOutSine);
    }

    private void ReleaseMonster()
    {
        var template = monsterObjArr[Util.rndInt(0, monsterObjArr.Length)];
        if (UltimatePool.spawn(template, Object.Parent!)?.Get<V_Monster>() is not { } monster)
            return;
        monster.Position = spawnStartPos.Position;
        int level = Registry.Player.curLevel - LevelsBelowPlayer;
        monster.setMonsterObj(MonsterType.LittleBoss, level, V_Monster.AnyLittleBoss);
        monster.ShowSummoned();
    }
}
