/*
 * Answers the buttons for mech parts and wings on the item card. Raising goes through
 * RaiseShownItem, which turns away fully raised items. Fitting a part happens right here and
 * closes the card only on success.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void itemInfoJiJiaEnhanceBtnClick(SceneObject? btn)
    {
        if (PassGate(CardKey.RaiseMechPart, toastSeconds: 2))
            RaiseShownItem(MechPartWindows.openJiJiaELevelUp);
    }

    public void itemInfoWingEnhanceBtnClick(SceneObject? btn)
    {
        if (PassGate(CardKey.RaiseWing, toastSeconds: 2))
            RaiseShownItem(WingWindows.openWingLevelUp);
    }

    public void itemInfoWingListBtnClick(SceneObject? btn)
    {
        if (!PassGate(CardKey.GoToWings, toastSeconds: 2))
            return;
        LeaveBag();
        Wardrobe.openPlayerWingList();
    }

    public void itemInfoJiJiaEquipBtnClick(SceneObject? btn)
    {
        var part = Registry.ItemOnCard!;
        // An unidentified part is turned away without a toast.
        if (!PassGate(CardKey.FitMechPart, toastSeconds: 1) || part.IsUnidentified)
            return;
        // The part is changed only outside a fight; if the change fails, the card stays open.
        if (
            RefusesInFight("战斗中无法更换装备")
            || !Registry.Player.Mech.changeOneJiJia(part, Registry.ChosenCell)
        )
            return;
        if (IsGearPageShown)
            TurnSheet();
        ShowPutOn(part, Registry.ChosenCell, news: "装备成功！", seconds: 1);
        closeItemInfo();
    }
}
