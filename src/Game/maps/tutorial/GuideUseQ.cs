/*
 * Watches the V_Destroy on its own object in every frame until that is dead, then asks
 * Util.MarkFirstTime whether this box may still teach, and if so hands out the medicine.
 */
namespace EmberWilds;

/// <summary>The first of these wooden boxes that the player breaks gives him medicine.</summary>
public class GuideUseQ : Component
{
    private const int Potions = 3;
    private const float HintSeconds = 4;

    public V_Destroy? woodJs;

    public bool isShow;

    protected override void Awake() => woodJs = Object.Get<V_Destroy>();

    protected override void Update()
    {
        if (isShow || !woodJs!.isDead)
            return;
        // Set before the test, so that a box which gives nothing also stops asking.
        isShow = true;
        if (Util.MarkFirstTime("guide_hp_box"))
            Teach();
    }

    private static void Teach()
    {
        Registry.Player.Bag.Gain(new CollectObj(ItemKey.Bandage, Potions), PlayerItemListObj.NotInServerLog);
        MyHttpUtil.ReportStep(TutorialStep.FindsMedicine);
        Announce.Toast("按[02D014][key=q][-]使用药品，恢复生命", seconds: 5);
        var hint = Registry.Hud.HealingKeyHint;
        hint.Active = true;
        Timeline.Plan(HintSeconds, () => hint.Active = false);
    }
}
