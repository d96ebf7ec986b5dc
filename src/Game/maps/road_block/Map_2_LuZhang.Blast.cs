/*
 * Blows up the road block. Update calls checkUseBoom, which leads to useBoom once the player
 * detonates in the zone and the area is clear enough. That spends a charge, closes the zone and
 * lights the fuse; Detonate then returns the charge to its pool, and boomAnim removes the block
 * and points the way onward.
 */
namespace EmberWilds;

public partial class Map_2_LuZhang
{
    private const int TooManyMonsters = 3;
    private const float FuseSeconds = 0.5f,
        FadeSeconds = 1,
        GoneSeconds = 1.1f,
        ChargeScale = 0.8f;

    public SceneObject luzhang_show,
        boom_point;
    public Drawable[] spArr = [];
    public SceneObject[] fireArr = [];

    public bool isStartBoomIng;

    public void checkUseBoom()
    {
        if (
            isInArea
            && Registry.IsDetonatePressed
            && Util.ClearArea(TooManyMonsters, removesLastMonsters: false)
        )
            useBoom();
    }

    public void useBoom()
    {
        // Uses up the press even if the charge is missing, as a press left standing would bring
        // the error again at the next Update.
        Registry.IsDetonatePressed = false;
        if (!Registry.Player.Bag.Spend(Charge, 1))
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("{0}的数量不足", Util.getItemNameTxt(Charge)));
            return;
        }
        // Recorded before the fuse burns, so Start finds the block removed even if the player
        // leaves before the blast.
        ChapterTraces.Add(Block);
        Registry.CurrentMap.PassingWords.Drop(_remarks);
        (isStartBoomIng, isInArea) = (true, false);
        Registry.Hud.isRoadBlocked = false;
        SwitchZone(isOn: false);
        Registry.Hud.hideBtnBoom();
        var charge = Bursts.Play(Registry.ReadyCharge, boom_point.Position, state: "ready_boom_new");
        var usualScale = charge?.LocalScale ?? default;
        charge?.LocalScale = new(ChargeScale);
        Audio_Util.Play("ready_boom", boom_point);
        After(FuseSeconds, Detonate);

        void Detonate()
        {
            boomAnim();
            Audio_Util.Play("ui_open_talent", boom_point);
            Audio_Util.Play("fire_ball_bone", boom_point);
            // The charge goes back to a pool, so it must regain its usual scale, or its next use
            // would begin shrunken.
            charge?.LocalScale = usualScale;
            UltimatePool.despawn(charge);
        }
    }

    public void boomAnim()
    {
        World.Effects.Play("boom_big", boom_point.Position);
        Array.ForEach(spArr, picture => World.Tweens.Fade(picture, toAlpha: 0, FadeSeconds));
        Array.ForEach(fireArr, fire => fire.Active = false);
        // Waits 0.1 seconds longer than the fade, so the pictures are not cut off while still
        // visible.
        After(GoneSeconds, () => luzhang_show.Active = Block.Active = false);
        WayAhead.LeadTo(V_Go_Next_Map.OfMap);
    }
}
