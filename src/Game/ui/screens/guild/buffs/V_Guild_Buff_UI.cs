namespace EmberWilds;

/// <summary>Three modifiers of the ore vein to choose from: bought for the own guild, or laid on another.</summary>
public partial class V_Guild_Buff_UI : Component
{
    private const int Offers = 3,
        ContributionOfBuff = 10;
    private const float NextOffersSeconds = 1;
    private static readonly Colour Burden = Colour.FromBytes(255, 109, 84);

    public SceneObject buff_choose_main,
        buff_choose_close_btn;

    /// <summary>The ribbon behind the title and the light in the mine: for the own guild, and for another.</summary>
    public SceneObject[] signsOfHelp,
        signsOfHarm;
    public Label buff_title_txt,
        buff_choose_tip_txt,
        buff_have_count_txt;

    [Count(Offers)]
    public Image[] buff_choose_rarity_arr,
        buff_choose_icon_arr,
        buff_chooset_icon_arr;

    [Count(Offers)]
    public Button[] buff_choose_btn_arr;

    [Count(Offers)]
    public SceneObject[] buff_choose_has_get_arr;

    [Count(Offers)]
    public Label[] buff_choose_effect_txt_arr,
        buff_chooset_price_txt_arr;

    /// <summary>The three modifiers that are offered now.</summary>
    public List<GDEJiXianBuffRootData> curBuffChooseRootList = [];

    /// <summary>The offer that was clicked last, from 1.</summary>
    public int curIndex;

    /// <summary>Whether the offers help the own guild or burden another.</summary>
    public BuffType buffType;

    private WindowDoor BuffDoor =>
        new(buff_choose_main, buff_choose_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_alert");
    private GDEJiXianBuffRootData Chosen => curBuffChooseRootList[curIndex - 1];

    private int Left => Registry.GuildWindows.Membership.VeinDay.BuffsLeft(buffType);

    protected override void Awake()
    {
        buff_choose_btn_arr.OnClickAt(offer => buffChooseBtnClick(offer + 1));
        buff_choose_close_btn.OnClick(buff_choose_close_btn_click);
        WirePick();
    }

    /// <summary>Offers three modifiers of the ore vein of this kind.</summary>
    public void openBuffChoose(BuffType type)
    {
        if (Registry.GuildWindows.Membership.selfGuild == null)
        {
            Announce.Toast("尚未加入联盟", seconds: 1);
            return;
        }
        BuffDoor.Open();
        buffType = type;
        updateGuildMineBuffShow();
    }

    public void buff_choose_close_btn_click(SceneObject? btn) => BuffDoor.Close(btn);

    public void updateGuildMineBuffShow()
    {
        bool isOwn = buffType == BuffType.Add;
        curBuffChooseRootList =
        [
            .. Enumerable
                .Range(0, Offers)
                .Select(offer => Registry.Account.genGuildKuangDongChooseBuff(offer, buffType)),
        ];
        for (int i = 0; i < Offers; i++)
            Offer(i, curBuffChooseRootList[i]);
        buff_title_txt.Text = LangUtil.getStr(isOwn ? "增益选择" : "减益选择");
        foreach (var sign in signsOfHelp)
            sign.Active = isOwn;
        foreach (var sign in signsOfHarm)
            sign.Active = !isOwn;
        buff_choose_tip_txt.Text = LangUtil.getStr(
            isOwn ? "选择一项，所有联盟成员都可以享受该增益" : "选择并赋予给指定联盟，使其受到减益效果"
        );
        updateRemainTime();
    }

    private void Offer(int slot, GDEJiXianBuffRootData buff)
    {
        bool isOwn = buffType == BuffType.Add;
        buff_choose_rarity_arr[slot].Art = ItemPictures.EquipFrame(buff.rarity);
        buff_choose_icon_arr[slot].Art = Picture(buff.icon);
        buff_choose_effect_txt_arr[slot].Text = GuildConst.GetBuffInfo(buff.type, buff.value_float, buffType);
        buff_choose_effect_txt_arr[slot].Tint = isOwn ? Util.getColor32ByRarity(buff.rarity) : Burden;
        PriceOf(buff).Show(buff_chooset_price_txt_arr[slot], buff_chooset_icon_arr[slot]);
        buff_chooset_price_txt_arr[slot].Object.Active = buff_chooset_icon_arr[slot].Object.Active = isOwn;
        buff_choose_has_get_arr[slot].Active = false;
        buff_choose_btn_arr[slot].Usable = true;
        buff_choose_btn_arr[slot]
            .RefusesWhile(
                () => Left <= 0 || (isOwn && !PriceOf(buff).IsAffordable),
                redraw: () => PriceOf(buff).Show(buff_chooset_price_txt_arr[slot])
            );
    }

    [PictureName]
    private static string Picture([CheckedWith("1,2,3,65,222")] int icon) => $"Res_Texture/talent/{icon}";

    private static Price PriceOf(GDEJiXianBuffRootData buff) => new(buff.price, buff.price_type);

    public void updateRemainTime()
    {
        buff_have_count_txt.Text = LangUtil.getStr("今日剩余{0}次", $"{Left}");
        Registry.GuildWindows.VeinWindow.update_mine_rotpoint_status();
    }

    /// <param name="number">From 1.</param>
    public void buffChooseBtnClick(int number)
    {
        curIndex = number;
        if (Registry.GuildWindows.Membership.VeinDay.BuffRefusal(buffType) is { } refusal) // the server would take nothing, and the price would be gone
            Announce.Toast(refusal, seconds: 1);
        else if (buffType == BuffType.Sub)
            openGuildSelectPanel();
        else if (PriceOf(Chosen).Pay(purpose: "矿脉BUFF选择"))
            HelpGuild(Chosen);
    }

    private void HelpGuild(GDEJiXianBuffRootData buff)
    {
        var own = new GuildMineBuff(buff.type, buff.value_float);
        MyHttpUtil.commitBuff(
            buff.type,
            buff.value_float,
            Registry.GuildWindows.VeinWindow.updateBuffLog,
            refused: code => TakeBack(buff, own, code)
        );
        Registry.GuildWindows.Membership.VeinDay.HelpsGivenToday++;
        SaveUtil.saveGuildMineDataToday();
        GuildData.addContribution(ContributionOfBuff);
        Announce.Toast(LangUtil.getStr("获得贡献点: {0}", $"{ContributionOfBuff}"), seconds: 3);
        Registry.GuildWindows.Membership.VeinDay.HelpsAndBurdens.Add(own);
        if (Registry.IsInGuildMine)
            Registry.Player.addOneGuildMineBuffRoot(own); // who goes in later brings it along
        OfferOthers();
    }

    /// <summary>The server has refused it: nobody is helped, and nothing is paid.</summary>
    private void TakeBack(GDEJiXianBuffRootData buff, GuildMineBuff own, string serverCode)
    {
        Registry.GuildWindows.Membership.VeinDay.HelpsAndBurdens.Remove(own);
        if (Registry.IsInGuildMine)
            Registry.Player.addOneGuildMineBuffRoot(own with { value = -own.value });
        Registry.GuildWindows.Membership.VeinDay.HelpsGivenToday--;
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.saveGuildMineDataToday();
            GuildData.addContribution(-ContributionOfBuff);
            PriceOf(buff).GiveBack("矿脉BUFF退还");
        });
        Announce.Toast(GuildConst.ReasonOf(serverCode), seconds: 3);
        updateRemainTime();
    }

    /// <summary>The choice is seen for a moment, and then others are offered.</summary>
    private void OfferOthers()
    {
        changeBuffStatus();
        updateRemainTime();
        // draws three others to choose from
        Registry.Account.updateGuildMineBuffAttr(buffType);
        After(NextOffersSeconds, updateGuildMineBuffShow);
    }

    public void changeBuffStatus()
    {
        for (int i = 0; i < Offers; i++)
        {
            buff_choose_btn_arr[i].Usable = false;
            buff_choose_has_get_arr[i].Active = i == curIndex - 1;
        }
    }
}
