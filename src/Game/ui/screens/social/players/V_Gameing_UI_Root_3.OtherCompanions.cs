/*
 * Fills the part of another player's window that shows pets, followers and cores.
 * ShowOthersCompanions splits the texts of the profile into slots and passes them to the pens,
 * followers and cores, which draw themselves. The pets it builds stay in other_player_cur_pet_arr,
 * where a tap on a pen finds them by the same index.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int CoreSlotsShown = 16;

    [Count(PetRules.Slots)]
    public PetPen[] other_player_pens;

    [Count(2)]
    public OtherFollower[] other_player_followers;

    [Count(CoreSlotsShown)]
    public OtherCore[] other_player_cores;

    public Label other_player_cores_note;
    public SceneObject other_player_no_pets;

    /// <summary>Null for an empty pen.</summary>
    public CollectObj?[] other_player_cur_pet_arr = new CollectObj?[PetRules.Slots];

    private void ShowOthersCompanions(OtherProfile profile)
    {
        // Pets are separated by '#', and their position is the pen's index. With fewer pets than
        // pens, the remaining pens get "" instead of an index error.
        string[] pets = profile.Text("pet_info").Split('#');
        for (int i = 0; i < other_player_pens.Length; i++)
            other_player_cur_pet_arr[i] = ShowOthersPet(
                other_player_pens[i],
                profile,
                pets.ElementAtOrDefault(i) ?? ""
            );
        other_player_followers[0]
            .Show(new SavedRecord("another player's follower", profile.Text("follower_info"), separator: '*'));
        other_player_followers[1]
            .Show(
                new SavedRecord("another player's follower", profile.Text("follower_info_2"), separator: '*')
            );
        // Judged from the array that the loop above has just filled, so this has to come after it.
        other_player_no_pets.Active = other_player_cur_pet_arr.All(pet => pet == null);
        ShowOthersCores(profile.Text("core_info").Split(','));
    }

    /// <param name="told">The item key and the local key of the pet, the level of its slot, and the level and experience of the slot's breakthroughs.</param>
    private static CollectObj? ShowOthersPet(PetPen pen, OtherProfile profile, string told)
    {
        var pet = profile.Thing(told, ItemKind.Pet);
        // Set for an empty pen too, so that a pen left visible by the player looked at before is
        // hidden.
        pen.Object.Active = pet != null;
        if (pet == null)
            return null;
        var slot = new SavedRecord("another player's pet", told, separator: '*');
        // Fields count from 0 and are separated by '*'. In a text ending in "*7*2*30", after the
        // two keys, the slot has level 7 and its breakthroughs have level 2 and experience 30.
        // Levels are clamped to their tables' limits and negative experience becomes 0, because
        // the text comes from another player's profile.
        int level = Math.Clamp(slot.Int(2), 0, PetRules.LastLevel);
        var breaks = new PetBreakObj(
            Math.Clamp(slot.Int(3), 0, BreakRecord.LastLevel),
            Math.Max(0, slot.Int(4))
        );
        // the pet's card reads the level of the pet's breakthroughs from this field, which otherwise belongs to parts
        // of the mech
        pet.MechPartLevel = breaks.curLevel;
        pet.updateEquipAllClac(isOtherPlayers: true, level, gearBreak: null, breaks);
        pen.Show(pet, level, breaks);
        return pet;
    }

    private void ShowOthersCores(string[] told)
    {
        // The limit is the viewer's own level, not the other player's. Below it the cores get "",
        // and the note names the level needed.
        bool knowsCores = Registry.Player.curLevel >= Consts.CoresOpenAt;
        for (int i = 0; i < other_player_cores.Length; i++)
            other_player_cores[i].Show(knowsCores ? told.ElementAtOrDefault(i) ?? "" : "");
        // Reads which cores are active, so the cores must have been shown first.
        other_player_cores_note.Text =
            !knowsCores ? LangUtil.getStr("你到{0}级开启核心后才能看", $"{Consts.CoresOpenAt}")
            : other_player_cores.Any(core => core.Object.Active) ? ""
            : LangUtil.getStr("还没有安装核心");
    }
}
