/*
 * Runs the core merge window on slots that either hold the attack core or are empty. Awake binds
 * the keys and fills the slots, the one-key button fills them again, and Merge empties them in the
 * callback it hands to the motion. These changes go through Put, which keeps a slot's icon, name,
 * add mark and remove button in step. No separate state is kept: an empty Art string means an
 * empty slot.
 */
namespace EmberWilds;

/// <summary>Fills the core merge window with a sample: five attack cores and what they become.</summary>
public partial class V_Core_Sys_UI : Component
{
    private const string AttackCore = "Res_Texture/item/item_26001";

    public SceneObject Core_level_up_Main;
    /// <summary>
    /// The slot arrays run in parallel: the same index in each belongs to the same slot.
    /// </summary>
    public Image[] Core_level_up_rarity_arr,
        Core_level_up_icon_arr;
    public Label[] Core_level_up_name_arr;
    public SceneObject[] Core_level_up_add_arr;
    public Button[] Core_level_up_close_btn_arr;
    public Image Core_level_up_over_icon,
        Core_level_up_over_rays;
    public Label Core_level_up_over_name,
        Core_level_up_over_rarity_txt,
        Core_level_up_over_desc_1,
        Core_level_up_over_desc_2;
    public Button Core_level_up_btn,
        Core_level_up_one_key_btn,
        Core_level_up_close_btn,
        Core_level_up_help_btn;

    protected override void Awake()
    {
        Core_level_up_close_btn.OnClick(_ => V_Gameing_UI_Root.Hide(Core_level_up_Main));
        Core_level_up_one_key_btn.OnClick(_ => Fill());
        Core_level_up_btn.OnClick(_ => Merge());
        for (int i = 0; i < Core_level_up_close_btn_arr.Length; i++)
        {
            // The handlers would share the loop variable i and see its final value, one past the
            // last slot, so each gets a copy.
            int slot = i;
            Core_level_up_close_btn_arr[i].OnClick(_ => Put(slot, false));
        }
        Fill();
        Core_level_up_over_icon.Art = AttackCore;
        Core_level_up_over_name.Text = "[FF9A45]攻击核心[-]";
        Core_level_up_over_rarity_txt.Text = "[FF9A45]橙色[-]";
        Core_level_up_over_desc_1.Text = "攻击力提升 [8DF06A]12%[-]";
        Core_level_up_over_desc_2.Text = "额外获得2个核心属性";
    }

    private void Merge()
    {
        // Stops only when all slots are empty; a single filled one is enough to merge.
        if (Array.TrueForAll(Core_level_up_icon_arr, icon => icon.Art.Length == 0))
            return;
        World.Interface.Motions.Merge(
            Core_level_up_icon_arr,
            Core_level_up_over_icon,
            Core_level_up_over_rays,
            [],
            () =>
            {
                for (int i = 0; i < Core_level_up_icon_arr.Length; i++)
                    Put(i, false);
            }
        );
    }

    private void Fill()
    {
        for (int i = 0; i < Core_level_up_icon_arr.Length; i++)
            Put(i, true);
    }

    private void Put(int slot, bool there)
    {
        Core_level_up_icon_arr[slot].Art = there ? AttackCore : "";
        Core_level_up_name_arr[slot].Text = there ? "[FFD93A]攻击核心[-]" : "";
        Core_level_up_add_arr[slot].Active = !there;
        Core_level_up_close_btn_arr[slot].Object.Active = there;
    }
}
