/*
 * Knocks its object over the first time the player enters the zone. The fall's angle, sound and
 * floor height come from Topple, and isFallEnd keeps PlayerEnters from repeating it. Rubbish
 * bursts during its fall: Burst swaps it for its remains, drops loot and records it in
 * ChapterTraces, where Start looks to show the remains straight away.
 */
namespace EmberWilds;

/// <summary>Furniture that the player knocks over, and rubbish that bursts and leaves loot.</summary>
public class M_little_1 : PlayerZone
{
    /// <summary>
    /// Rubbish bursts at 0.18 seconds, just before its turn of 0.19 seconds ends, so it disappears
    /// when it is almost down.
    /// </summary>
    private const float FallSeconds = 0.3f,
        RubbishFallSeconds = 0.19f,
        BurstsAfter = 0.18f;

    public bool isFallEnd,
        isFlip;
    public bool isRubbish;
    public SceneObject? rubbish2;
    public SceneObject? blood;

    public DropSerObj? dropSerObj;

    public void fallDown()
    {
        var fall = Topple.Of(Object.Name, isPushedFromRight: Registry.Hero.Middle.Position.X > Position.X);
        if (fall.Sound != null)
            Audio_Util.Play(fall.Sound, Object);
        if (fall.FloorHeight is { } height)
            Object.FindInParents<SortLiveUtil>()?.m_floorHeight = height;
        World
            .Tweens.Turn(
                Object,
                isFlip ? -fall.Degrees : fall.Degrees,
                isRubbish ? RubbishFallSeconds : FallSeconds
            )
            .Ease(isRubbish ? Ease.Linear : Ease.OutBounce);
        if (isRubbish)
            After(BurstsAfter, Burst);
        // Set while the object is still turning, so a player who steps out and in again during the
        // fall doesn't start a second one.
        isFallEnd = true;
        // In the shelter and the camp things still fall, but count for neither the achievement nor
        // the season quest.
        if (Registry.Player.getCurMapId() is MapId.Shelter or MapId.Camp)
            return;
        Registry.Player.Achievements.check_Achieve_little_fallDown_count();
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.KnockDownProp);
    }

    protected override void Start()
    {
        if (!isRubbish)
            return;
        // "rubbish_a" leaves "rubbish_b"
        (rubbish2, blood) = (Object.Parent!.Child(Object.Name[..^1] + "b"), Object.Parent.Child("blood"));
        bool hasBurst = ChapterTraces.Has(Object);
        ShowRemains(alpha: hasBurst ? 1 : 0);
        Object.Active = !hasBurst;
    }

    protected override void PlayerEnters()
    {
        if (!isFallEnd)
            fallDown();
    }

    private void ShowRemains(float alpha) => rubbish2?.Get<Sprite>().Tint = Colour.White.Fade(alpha);

    private void Burst()
    {
        ShowRemains(alpha: 1);
        ChapterTraces.Add(Object);
        Audio_Util.Play("fall_dizuo", Object);
        // Without an area record nothing drops, but the rubbish still gives way to its remains.
        if (Registry.AreaRecord is { } area)
        {
            string drop = area.drop_destroy_box_key.Split('|')[0]; // the first part is the key of a drop
            dropSerObj = new DropSerObj(drop, Registry.Player.curDifficult);
            Util.dropItem(Object, dropSerObj);
        }
        Object.Active = false;
    }
}
