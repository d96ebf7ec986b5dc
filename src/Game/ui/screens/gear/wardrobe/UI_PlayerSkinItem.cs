/*
 * Shows one skin of the hero with its name, note and state, and puts it on when asked. init stores
 * the skin and wires the key, and updateInfo fills the cubicle.
 */
namespace EmberWilds;

/// <summary>A cubicle of the changing room, with the hero in one of his skins.</summary>
public class UI_PlayerSkinItem : Component
{
    public int skin_id;
    public Image figure;
    public Label title,
        note;
    public SceneObject useKey,
        inUse,
        lamp;

    /// <param name="skin">A <see cref="HeroSkin"/>.</param>
    public void init(int skin)
    {
        skin_id = skin;
        useKey.OnClick(useThisNow);
        updateInfo();
    }

    public void updateInfo()
    {
        // The night shift outfit is not looked up in the table; its null record leads to the
        // fallback texts and white below.
        var skin =
            skin_id == HeroSkin.NightShift ? null : GdeRootUtil.Needed<GDEItemRootData>($"skin_{skin_id}");
        figure.Art = Doll.Skin(skin_id);
        title.Text = LangUtil.getStr(skin?.name ?? "夜班工装");
        title.Tint = Util.getColor32ByRarity(skin?.rarity ?? Rarity.White);
        note.Text = LangUtil.getStr(skin?.desc ?? "醒来时就穿着。口袋里还有半张饭票。");
        inUse.Active = lamp.Active = skin_id == Registry.Player.ChosenSkin;
        // The key and the in-use mark exclude each other.
        useKey.Active = !inUse.Active;
    }

    public void useThisNow(SceneObject? btn)
    {
        Registry.Hero.setCurSkin(skin_id);
        Registry.Hud.Wardrobe.player_skin_list_close_btn_click();
    }
}
