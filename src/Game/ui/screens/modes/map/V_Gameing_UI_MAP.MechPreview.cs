/*
 * Sells a pack of 30 first-aid kits for coins, then withholds the next one for seven days of
 * server time. The time from which the next pack is offered is kept through SaveUtil, and HasKits
 * compares it with the server's clock. ShowKits draws that answer, so it has to run again after
 * the saved time changes. The buttons respond only after WireMechPreview, which Start calls.
 */
namespace EmberWilds;

// The window that announces the mech before the player can have one
public partial class V_Gameing_UI_MAP
{
    public const int DaysBetweenFirstAidKits = 7;
    private const int KitsOfPreview = 30;
    private static readonly Price PreviewPrice = new(3500, Currency.Coins);

    public SceneObject ji_jia_ready_main;
    public SceneObject ji_jia_ready_get_btn;
    public SceneObject ji_jia_ready_close_btn;
    public SceneObject ji_jia_ready_get_succ;
    public Image previewKitFrame,
        previewKitIcon;
    public Label previewKitCount,
        previewPrice;

    private WindowDoor PreviewDoor =>
        new(ji_jia_ready_main, ji_jia_ready_close_btn_click, Door.ClosesOnBackKey);

    /// <summary>
    /// A missing or empty time means that no wait is running. That test comes first, so strToTime
    /// only gets a filled text.
    /// </summary>
    private static bool HasKits =>
        SaveUtil.LoadNextFirstAidOfMechPreview() is "" or null
        || ClacUtil.strToTime(SaveUtil.LoadNextFirstAidOfMechPreview()) < Registry.LastServerTime;

    private static CollectObj Kits => new(ItemKey.FirstAidKit, KitsOfPreview);

    public void openJiJiaReady()
    {
        PreviewDoor.Open();
        ItemSlot.Show(previewKitFrame, previewKitIcon, previewKitCount, Kits);
        PreviewPrice.Show(previewPrice);
        ShowKits();
    }

    public void ji_jia_ready_get_btn_click(SceneObject? button = null)
    {
        if (!HasKits || !PreviewPrice.Pay(purpose: "机甲预告"))
            return;
        // Pay stands last in the test above, so coins are taken only while kits are offered. The
        // time is saved before ShowKits reads it back.
        SaveUtil.SaveNextFirstAidOfMechPreview(Registry.LastServerTime.AddDays(DaysBetweenFirstAidKits));
        ShowKits();
        Registry.Player.Bag.Gain(Kits, PlayerItemListObj.NotInServerLog);
    }

    public void ji_jia_ready_close_btn_click(SceneObject? button) => PreviewDoor.Close(button);

    /// <summary>
    /// One assignment sets both objects, so exactly one of the button and the success sign is
    /// switched on.
    /// </summary>
    private void ShowKits() => ji_jia_ready_get_succ.Active = !(ji_jia_ready_get_btn.Active = HasKits);

    private void WireMechPreview()
    {
        ji_jia_ready_get_btn.OnClick(ji_jia_ready_get_btn_click);
        ji_jia_ready_get_btn.RefusesWhile(
            () => !PreviewPrice.IsAffordable,
            redraw: () => PreviewPrice.Show(previewPrice)
        );
        ji_jia_ready_close_btn.OnClick(ji_jia_ready_close_btn_click);
    }
}
