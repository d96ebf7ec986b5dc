/*
 * Answers the pet buttons of the item card and keeps track of which pets are on show in the
 * shelter. PetShowRefusal decides both for the click and for the look of the button. Showing and
 * calling back go through SetPetShown, which saves the mark and refreshes the button. One waiting
 * time, nextCanOpTime, is shared by all pets, so letting out one also delays calling back another.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int MostShownPets = 5;

    /// <summary>
    /// How long, in seconds, a pet that was just let out in the shelter can't be called back.
    /// </summary>
    private const float PetShowSeconds = 3;

    /// <summary>The real time from which a pet can be called back from the shelter again.</summary>
    public float nextCanOpTime;

    /// <summary>Returns the slot in which the pet is deployed, counted from 1; 0 when it isn't deployed.</summary>
    private static int FieldSlotOf(CollectObj pet) =>
        Array.IndexOf(
            [
                Registry.Player.curPet,
                Registry.Player.curPet2,
                Registry.Player.curPet3,
                Registry.Player.curPet4,
            ],
            pet
        ) + 1;

    public void itemInfoPetLevelUpBtnClick(SceneObject? btn)
    {
        CloseSocketLists();
        guide_for_pet_info_levelup_btn.Active = false;
        PetCentre.openPetGrowUp(btn);
    }

    public void itemInfoPetStarUpBtnClick(SceneObject? btn)
    {
        // Below the level for stars the click does nothing and shows no toast.
        if (Registry.Player.curLevel < ItemOffer.LevelOfPetStars)
            return;
        CloseSocketLists();
        PetCentre.openPetStarUp();
    }

    public void itemInfoPetBreakBtnClick(SceneObject? btn)
    {
        if (!PassGate(CardKey.BreakPet, toastSeconds: 2))
            return;
        CloseSocketLists();
        guide_for_pet_info_break_btn.Active = false;
        PetCentre.openBreakPet();
    }

    public void itemInfoPetChangeResetBtnClick(SceneObject? btn)
    {
        if (Registry.IsPlayerDead || Registry.ItemOnCard is not { } pet)
            return;
        pet.FormOfPet = PetForm.Unchanged;
        SaveUtil.SavePlayerItemList();
        // A pet in curPet3 gives slot 3 and is created again there with its new form. Slot 0 means
        // it isn't deployed, so only the saved form changes.
        if (FieldSlotOf(pet) is > 0 and var slot)
            Registry.Hero.createPet(pet, slot);
        itemInfoPetChangeResetBtn.Object.Active = false;
        Announce.Toast("取消幻化完成");
    }

    public void itemInfoPetShowBtnClick(SceneObject? btn = null)
    {
        if (Registry.IsPlayerDead || Registry.ItemOnCard is not { } pet)
            return;
        // The refusal is asked before the two directions part, so it bars calling back as well as
        // showing.
        if (PetShowRefusal(pet) is { } refusal)
            Announce.Toast(refusal.Reason, seconds: 3);
        else if (!pet.IsPetOnShow)
            ShowPetInShelter(pet);
        else if (Clock.RealNow < nextCanOpTime)
            Announce.Toast("请等待3秒再次操作", seconds: 1);
        else
            CallPetBack(pet);
    }

    /// <summary>
    /// Gives the first reason that applies, long for the toast and short for the button; null
    /// allows the click.
    /// </summary>
    private static (string Reason, string OnKey)? PetShowRefusal(CollectObj pet)
    {
        if (Registry.IsVisiting)
            return ("在他人避难所无法操作", "回去再展示");
        if (!Registry.Player.OwnsShelter)
            return ("尚未抵达避难所，无法展示", "避难所可展示");
        if (pet.Record.rarity < Rarity.Purple)
            return ("紫色及以上品质可展示在避难所", "紫色起可展示");
        bool isFull = Registry.Player.Bag.Items.Count(item => item.IsPetOnShow) >= MostShownPets;
        // With five pets on show a sixth is refused, but each of the five still passes so that it
        // can be called back.
        return isFull && !pet.IsPetOnShow ? ("最多可展示5只宠物", "已展示5只") : null;
    }

    private void ShowPetInShelter(CollectObj pet)
    {
        SetPetShown(pet, isShown: true);
        itemInfoPetShowBtnAlertPoint.Active = false;
        // A deployed pet is marked and counts towards the five, but isn't placed in the shelter
        // and starts no wait.
        if (FieldSlotOf(pet) > 0)
        {
            Announce.Toast(
                pet.ShownName + LangUtil.getStr("展示成功！（上阵宠不展示在避难所，前来拜访者可以看到）"),
                seconds: 4
            );
            return;
        }
        if (Hub.Here is { base_City_Type: Base_City_Type.baseCity } shelter)
        {
            shelter.showOnePet(pet);
            // A pet let out at 100 seconds can be called back from 103 on.
            nextCanOpTime = Clock.RealNow + PetShowSeconds;
        }
        Announce.Toast(
            pet.ShownName + LangUtil.getStr("展示成功！（宠物展示在避难所，前来拜访者也可看到）"),
            seconds: 4
        );
    }

    private void CallPetBack(CollectObj pet)
    {
        SetPetShown(pet, isShown: false);
        // The mark is already cleared and saved, so the call back holds even when there is no hub
        // to hide the pet in.
        Hub.Here?.hideOnePet(pet);
        Announce.Toast(pet.ShownName + LangUtil.getStr("取消展示"), seconds: 3);
    }

    private void SetPetShown(CollectObj pet, bool isShown)
    {
        pet.IsPetOnShow = isShown;
        SaveUtil.SavePlayerItemList();
        // Comes after the mark is set, because the button's caption and refusal depend on it.
        ShowPetShowKey(pet);
    }

    private void ShowPetShowKey(CollectObj pet)
    {
        var refusal = PetShowRefusal(pet);
        itemInfoPetShowBtn.Refuses = refusal != null;
        // A pet on show keeps the call-back caption even when refused; otherwise the short reason
        // is shown, or the plain caption when there is none.
        itemInfoPetShowBtn.Text = LangUtil.getStr(pet.IsPetOnShow ? "取消展示" : refusal?.OnKey ?? "展示");
    }
}
