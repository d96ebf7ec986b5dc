/*
 * Sells another figure for a fighting pet. openPetChange sets the look and shows the offer without
 * a pet, the picker hands the chosen pet to updatePetChangeInfo, and the button runs ChangeLook,
 * which pays and saves through PetLook.BuyFor. pet_change_success is also the state of the window:
 * while it is active, another click with a pet chosen buys nothing, until openPetChange shows the
 * offer again.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    public SceneObject pet_change_main,
        pet_change_close_btn,
        pet_change_help_btn,
        pet_change_start_add,
        pet_change_success;
    public Button pet_change_change_btn;
    public Image pet_change_start_rarity,
        pet_change_start_icon,
        pet_change_tar_rarity,
        pet_change_tar_icon,
        pet_change_burst;
    public Puppet pet_change_start_figure,
        pet_change_tar_figure;
    public Label pet_change_time_txt,
        pet_change_start_name,
        pet_change_tar_name,
        pet_change_price_txt,
        pet_change_price_count,
        pet_change_word;

    /// <summary>A <see cref="PetForm"/>.</summary>
    public int cur_change_tar_type;

    /// <summary>
    /// Null until a pet is picked; each opening of the window sets it back to null.
    /// </summary>
    public CollectObj? cur_change_tar_pet;

    /// <summary>
    /// Built from cur_change_tar_type at each read, so it needs no refresh when the type changes.
    /// </summary>
    private PetLook Look => PetLook.Of(cur_change_tar_type);

    /// <param name="form">A <see cref="PetForm"/>.</param>
    public void openPetChange(int form)
    {
        pet_change_main.Active = true;
        cur_change_tar_type = form;
        pet_change_time_txt.Text = Look.IsLimited ? $"限时开启，{Consts.GuestsLeaveOn}结束该功能" : "";
        // Brings back the button and the price, which a completed change has hidden.
        ShowLookOffer(isOffered: true);
        updatePetChangeInfo(pet: null);
    }

    public void updatePetChangeInfo(CollectObj? pet)
    {
        cur_change_tar_pet = pet;
        var look = Look;
        // The frame and name of the new look take the chosen pet's rarity too, since a look
        // changes the form and not the rarity. Without a pet both sides are white.
        int rarity = pet?.Record.rarity ?? Rarity.White;
        if (pet == null)
            ItemSlot.Empty(pet_change_start_rarity, pet_change_start_icon);
        else
            ItemSlot.Show(pet_change_start_rarity, pet_change_start_icon, pet);
        pet_change_start_add.Active = pet == null;
        // Judged only here, so this method must run again for the button to follow a change in the
        // player's coins.
        pet_change_change_btn.Refuses = pet == null || !look.Price.IsAffordable;
        pet_change_start_figure.Kind = pet == null ? "" : Doll.PetFigure(pet.Record);
        ItemSlot.Write(pet_change_start_name, pet?.ShownName ?? "选择已上阵宠物", rarity);

        pet_change_tar_rarity.Art = ItemPictures.BagFrame(rarity);
        pet_change_tar_icon.Art = look.Icon;
        pet_change_tar_figure.Kind = look.Figure;
        ItemSlot.Write(pet_change_tar_name, look.Name, rarity);

        var price = look.Price;
        // A limited look costs 500 coins for each earlier use, up to 2500: the first is free, the
        // second costs 500, the fourth 1500, and from the sixth on it stays at 2500. The snowman
        // costs 1000 each time, so it never reads as free.
        pet_change_price_txt.Text = price.Amount == 0 ? "首次免费" : $"需要硬币x{price.Amount}";
        pet_change_price_count.Text = "x" + price.Text;
    }

    // A new look uses up no pets, so the rarity given here has no effect
    public void pet_change_start_add_click(SceneObject? btn) => openPetList(ForLook, Rarity.White);

    public void pet_change_change_btn_click(SceneObject? btn = null)
    {
        if (cur_change_tar_pet is not { } pet)
            Announce.Toast("请先选择宠物");
        else if (!pet_change_success.Active)
            SaveUtil.AllOrNothing(() => ChangeLook(pet));
    }

    public void pet_change_close_btn_click(SceneObject? btn) => pet_change_main.Active = false;

    public void pet_change_help_btn_click(SceneObject? btn) => Explain(HelpTopic.PetLooks);

    private void ChangeLook(CollectObj pet)
    {
        // When the payment fails, the offer stays open and the pet keeps its form.
        if (!Look.BuyFor(pet))
            return;
        ShowLookOffer(isOffered: false);
        Audio_Util.Play("ui_talent_level_up");
        // The pet's own side now shows the new figure, under the flash.
        pet_change_start_figure.Kind = Look.Figure;
        Cheer.Flash(pet_change_start_figure, pet_change_burst);
        // A pet in a slot is created anew so that the new figure appears at once; index 0 is
        // passed as slot 1. For a pet outside the slots the index is negative and the saved form
        // is enough.
        if (Registry.Player.Pets.getPetIdxByItem(pet) is >= 0 and var slot)
            Registry.Hero.createPet(pet, slot + 1);
    }

    private void ShowLookOffer(bool isOffered)
    {
        // The offer and the message of success are never shown together.
        pet_change_change_btn.Object.Active = pet_change_price_txt.Object.Active = isOffered;
        pet_change_success.Active = !isOffered;
    }

    private void WireLooks()
    {
        pet_change_close_btn.OnClick(pet_change_close_btn_click);
        ClosesOnBack.Bind(pet_change_main, pet_change_close_btn_click);
        pet_change_help_btn.OnClick(pet_change_help_btn_click);
        pet_change_change_btn.Caption = pet_change_word;
        pet_change_change_btn.OnClick(pet_change_change_btn_click);
        pet_change_start_add.OnClick(pet_change_start_add_click);
    }
}
