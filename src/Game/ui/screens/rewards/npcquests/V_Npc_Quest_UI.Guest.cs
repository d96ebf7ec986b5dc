namespace EmberWilds;

// The guest in the window, whose look a pet can take on
public sealed partial class V_Npc_Quest_UI
{
    /// <summary>
    /// The stars that the player needs in the adventure before a pet can look like Tavro, the guest there.
    /// </summary>
    private const int StarsOfGuest = 7;

    /// <summary>
    /// The floor that the player needs in the archery challenge before a pet can look like Daskir, the guest there.
    /// </summary>
    private const int FloorsOfGuest = 30;

    /// <summary>The button that lets a pet look like the guest.</summary>
    public Button s_btn;
    public Label s_btn_txt,
        s_btn_role_txt;
    public SceneObject guest_of_adventure,
        guest_of_archery;

    private static int Stars => Registry.Account.AdventureGame.getStarByType(GameAdventureObj.SimpleStars);
    private static int Floors => Registry.Account.BestArcheryFloor;

    public void s_btn_click(SceneObject? btn)
    {
        var pets = Registry.Hud.PetCentre;
        if (curQuestType == GiverKind.Archery && Floors < FloorsOfGuest)
            Announce.Toast($"弓箭挑战达到30层解锁，当前最高{Floors}层");
        else if (curQuestType == GiverKind.Archery)
            pets.openPetChange(PetForm.Daskir);
        else if (curQuestType == GiverKind.Adventure && Stars < StarsOfGuest)
            Announce.Toast($"duzu达到7星解锁，当前{Stars}星");
        else if (curQuestType == GiverKind.Adventure)
            pets.openPetChange(PetForm.Tavro);
    }

    private void ShowGuest()
    {
        bool isOfAdventure = curQuestType == GiverKind.Adventure,
            isOfArchery = curQuestType == GiverKind.Archery,
            isHere = GuestSeason.IsOn && (isOfAdventure || isOfArchery);
        s_btn.Object.Active = isHere;
        s_btn_txt.Text = "限时宠物幻化";
        guest_of_adventure.Active = isOfAdventure;
        guest_of_archery.Active = isOfArchery;
        s_btn_role_txt.Text =
            !isHere ? ""
            : isOfAdventure && Stars < StarsOfGuest ? "duzu达到7星解锁"
            : isOfArchery && Floors < FloorsOfGuest ? "弓箭挑战达到30层解锁"
            : "";
        s_btn.Refuses = s_btn_role_txt.Object.Active = s_btn_role_txt.Text != "";
        if (isOfAdventure && GuestSeason.HasBegun)
            title_txt.Text = "duzu-任务";
        else if (isOfArchery && isHere)
            title_txt.Text = "弓箭挑战-任务";
    }
}
