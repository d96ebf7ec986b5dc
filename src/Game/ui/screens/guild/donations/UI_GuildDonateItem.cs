/*
 * Shows one of the goods that the guild asks for and carries out the gift. init sets the offer and
 * wires the button, and updateCount redraws what depends on the held amount and on
 * isAlreadyDonate. A click leads to clickSupply, which takes the goods, marks the row as given and
 * hands the offer to the callback from SetCallBack, through which the guild panel records it. The
 * server is told afterwards.
 */
namespace EmberWilds;

/// <summary>The row of one of the goods that the guild asks for today.</summary>
public sealed class UI_GuildDonateItem : Component
{
    public GuildDonateItem data = null!;
    public GDEItemRootData itemBase = null!;
    public bool isAlreadyDonate;
    public Image rairty_img,
        item_icon;
    public Label item_name,
        item_count,
        item_point,
        have_count;

    public Button supply_1_Btn;
    public SceneObject has_donate;
    public SceneObject rot_can_donate;

    private Action<GuildDonateItem>? _given;

    /// <summary>
    /// Built anew on each read, so it follows data when init is called with another offer.
    /// </summary>
    private Materials Goods => new([new(data.key, data.count)]);

    public void init(GuildDonateItem offer, bool isAlreadyDonate)
    {
        (data, this.isAlreadyDonate) = (offer, isAlreadyDonate);
        itemBase = GdeRootUtil.getRootData<GDEItemRootData>(offer.key)!;
        supply_1_Btn.OnClick(clickSupplyBtn1);
        supply_1_Btn.RefusesWhile(() => !Goods.AreHeld, redraw: updateCount);
        ItemSlot.PreviewOnTap(rairty_img, new CollectObj(offer.key, offer.count));
        updateInfo();
    }

    public void SetCallBack(Action<GuildDonateItem> given) => _given = given;

    public void updateInfo()
    {
        ItemSlot.Show(rairty_img, item_icon, itemBase);
        ItemSlot.Name(item_name, itemBase);
        item_count.Text = ItemSlot.Times(data.count);
        item_point.Text =
            LangUtil.getStr("联盟经验:+{0}", $"{data.exp}")
            + "  "
            + LangUtil.getStr("贡献点:+{0}", $"{data.contribution}");
        updateCount();
    }

    public void updateCount()
    {
        int held = Purse.Held(data.key);
        // The warning colour is only for a gift still open; after giving, a low count is no lack.
        string shade = held < data.count && !isAlreadyDonate ? Purse.NotEnoughColour : "";
        have_count.Text = shade + LangUtil.getStr("拥有数量:{0}", $"{held}");
        supply_1_Btn.Object.Active = rairty_img.Object.Active = !isAlreadyDonate;
        has_donate.Active = isAlreadyDonate;
        // With 10 asked for, a player who holds 10 sees no dot; with 11 he does.
        rot_can_donate.Active = !isAlreadyDonate && held > data.count; // no dot for a player who would have to give his last one
    }

    public void clickSupplyBtn1(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        clickSupply();
    }

    /// <summary>Gives the goods without waiting for the server, whose answer changes nothing.</summary>
    public void clickSupply()
    {
        // A row gives only once; without this, a second click could take the goods again.
        if (isAlreadyDonate)
            return;
        if (!Goods.AreHeld)
        {
            ErrorLine.Show("物品数量不足", seconds: 2);
            return;
        }
        // Taking the goods and recording the gift belong together: with only one of them done, the
        // player would lose goods for nothing or could give again.
        SaveUtil.AllOrNothing(() =>
        {
            Goods.Take();
            isAlreadyDonate = true;
            _given?.Invoke(data);
            Registry.Player.ThemeDays.CountDeed(EventQuestKind.GuildDonation);
        });
        MyHttpUtil.guildDonate(data.key, $"{data.exp}", $"{data.contribution}");
        Announce.Toast("捐献成功", seconds: 1);
        updateCount();
    }
}
