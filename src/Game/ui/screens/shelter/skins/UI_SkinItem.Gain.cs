/*
 * Hands over a form that has been paid for. buySkinSucc and makeSkinSucc both end in Acquire,
 * which raises the stage, saves, gives the gifts and redraws the window. It checks neither payment
 * nor NextStep, so its callers must do both first.
 */
namespace EmberWilds;

public partial class UI_SkinItem
{
    public void getAndFireEffectNow() => SkinRewards.Give(Record, isUltimate: isSuper == SkinRules.Ultimate);

    private void Acquire(string toast)
    {
        // Raises the stage before anything else, as isSuper and the gifts below read the new one.
        bool isUltimate = ++skinItemObj.OwnedStage == SkinRules.Ultimate;
        skinItemObj.checkUnLock();
        // For a skin without an ultimate form isSuper stays 0, so neither broadcast goes out.
        if (isUltimate)
        {
            useThisNow();
            Broadcast(Rarity.Red, $"终极外观:{Record.name}终极版");
            if (Registry.Account.OfferSale(SaleKind.ShelterSkin))
                Registry.Hud.ShowSpecialOffer();
        }
        else if (isSuper == SkinRules.Owned)
            Broadcast(Rarity.Orange, $"橙色外观:{Record.name}");

        int rarity = isUltimate ? Rarity.Red : Record.rarity;
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.OwnSkin, count: 1, thing: rarity);
        // Needed although useThisNow saves too, because that runs only for an ultimate form.
        Registry.Account.Skins.saveAllSkinInfo();
        getAndFireEffectNow();
        Registry.Player.Titles.NoteChange(TitleKind.PlacesWithTopSkin);

        Registry.ShelterWindows.CelebrateSkin();
        Registry.ShelterWindows.refreshSkinListView(); // other skins may now lack materials
        Registry.ShelterWindows.showSkinInfo(this);
        Announce.Toast(toast);
        Audio_Util.Play("ui_talent_level_up");
    }

    private static void Broadcast(int rarity, string look) =>
        MyHttpUtil.TellEveryone(
            thing: null,
            NoticeKind.Feat,
            $"激活了{Util.getColorByRarity(rarity)}【{look}】[-]"
        );
}
