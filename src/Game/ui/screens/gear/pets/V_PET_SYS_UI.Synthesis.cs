/*
 * Runs the window in which several pets are merged into one new pet. openPetMake opens it, the
 * chosen pets gather in Pet_level_up_m_list, and updateOverPet previews the outcome from that
 * list. PetLevelUpClick has PetSynthesis judge the same list and, when it is ready, hands a copy
 * to Synthesize, which takes the pets and grants the offspring inside SaveUtil.AllOrNothing. The
 * buttons respond once WireSynthesis has run, which Awake sees to.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    public SceneObject Pet_level_up_Main,
        Pet_level_up_close_btn,
        Pet_level_up_help_btn,
        Pet_level_up_one_key_btn,
        Pet_level_up_reward_btn,
        Pet_level_up_reward_dot,
        pet_go_gacha_btn,
        Pet_level_up_one_key_guide,
        Pet_level_up_btn_guide,
        Pet_level_up_reward_guide,
        Pet_level_up_over_wenhao,
        Pet_level_up_rarity_8_tip,
        Pet_level_up_hint;

    public SceneObject Pet_level_up_btn;

    public Image Pet_level_up_over_rarity,
        Pet_level_up_over_icon,
        Pet_level_up_egg,
        Pet_level_up_glow,
        Pet_level_up_burst;

    public Label Pet_level_up_over_name,
        petMergeRefusal;

    [Count(4)]
    public Label[] Pet_level_up_tip_arr;

    /// <summary>
    /// The pets laid out for the merge. The first one alone sets the rarity that updateOverPet
    /// previews, so their order matters.
    /// </summary>
    public List<CollectObj> Pet_level_up_m_list = [];

    /// <summary>True while the player has merged nothing better than a green pet.</summary>
    private static bool IsGuided => Registry.Account.BestPetMerged == Rarity.Green;

    /// <summary>
    /// Each access builds a new WindowDoor, so nothing kept in the object itself outlasts the
    /// expression that uses it.
    /// </summary>
    private WindowDoor SynthesisDoor =>
        new(Pet_level_up_Main, PetLevelUpCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private MergeResult Result =>
        new(
            Pet_level_up_over_rarity,
            Pet_level_up_over_icon,
            Pet_level_up_over_wenhao,
            Pet_level_up_over_name
        );

    public void openPetMake()
    {
        // A call while the window is open closes it again, provided the HUD reports that it is
        // past a window change.
        if (Registry.Hud.IsPastWindowChange && SynthesisDoor.IsOpen)
            PetLevelUpCloseBtnClick();
        else if (SynthesisDoor.Open())
        {
            resetPetLevelUp();
            Pet_level_up_one_key_btn.RefusesUnlessItFills(
                () => Registry.Player.Bag.PickPetsToMerge(),
                () => Pet_level_up_m_list,
                nothing: "没有可放的宠物"
            );
            // Both guides go dark first, because checkPetMakeGuidShine can light the one-key guide
            // but does not put it out.
            Pet_level_up_one_key_guide.Active = Pet_level_up_btn_guide.Active = false;
            checkPetMakeGuidShine();
            ShowMakeReward();
        }
    }

    public void PetLevelUpCloseBtnClick(SceneObject? btn = null)
    {
        if (SynthesisDoor.Close(btn))
            resetPetLevelUp();
    }

    public void checkPetMakeGuidShine()
    {
        var pets = Registry.Player.Bag.getItemsByType(ItemKind.Pet);
        int spareGreens = pets.Count(pet => pet.Record.rarity == Rarity.Green && !pet.IsWorn);
        if (IsGuided && spareGreens >= PetSynthesis.Need)
            Pet_level_up_one_key_guide.Active = true;
    }

    public void updateOverPet()
    {
        bool isEmpty = Pet_level_up_m_list.Count == 0;
        // The preview lies one step above the rarity that RarityUpToRed gives for the first pet.
        // With no pets it is white and has no promises, which blanks and hides each tip row.
        int rarity = isEmpty ? Rarity.White : PetSynthesis.RarityUpToRed(Pet_level_up_m_list[0]) + 1;
        string[] promises = isEmpty ? [] : [.. PetSynthesis.Promises(rarity)];
        foreach (var (index, tip) in Pet_level_up_tip_arr.Index())
        {
            tip.Text = promises.ElementAtOrDefault(index) ?? "";
            tip.Object.Parent!.Active = index < promises.Length;
        }
        Result.ShowUnknown(rarity, name: "");
        Pet_level_up_hint.Active = isEmpty;
        Pet_level_up_rarity_8_tip.Active = rarity == Rarity.Pink;
        Pet_level_up_glow.Tint = Util.getColor32ByRarity(rarity);
        Pet_level_up_figure.Kind = "";
        BreakShell();
    }

    /// <summary>
    /// A verdict other than TooFew or Ready has no effect here; WireSynthesis ties the button's
    /// refusals to petMergeRefusal.
    /// </summary>
    public void PetLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var verdict = PetSynthesis.Judge(Pet_level_up_m_list);
        if (verdict == MergeVerdict.TooFew)
            Announce.Toast("宠物不足3只", seconds: 1);
        else if (verdict == MergeVerdict.Ready)
            SaveUtil.AllOrNothing(() => Synthesize([.. Pet_level_up_m_list]));
    }

    public void PetLevelUpHelpClick(SceneObject? btn) => Explain(HelpTopic.PetMerge);

    public void pet_go_gacha_btn_click(SceneObject? btn)
    {
        PetLevelUpCloseBtnClick();
        Registry.Hud.LetNextWindowOpen();
        OpenDraws();
    }

    /// <summary>
    /// Nothing is granted unless GiveUp has taken the pets, and it returns false if one of them is
    /// worn. The offspring and the log line are worked out from the pets afterwards, so this list
    /// must keep them; the caller passes a copy, which changes to Pet_level_up_m_list do not touch.
    /// </summary>
    private void Synthesize(List<CollectObj> pets)
    {
        if (!GiveUp(pets))
            return;
        var offspring = PetSynthesis.Offspring(pets);
        CountSynthesis(offspring.Record.rarity);
        Merge.Grant(offspring);
        if (PetSynthesis.LogLine(pets, offspring) is { } line)
            MyHttpUtil.updateLog(LogKind.MergedPets, line);
        Hatch(offspring);
        Announce.Toast("合成成功！", seconds: 3);
    }

    private void WireSynthesis()
    {
        petNests.OnClickAt(clickOnePetM);
        // Each pass has its own slot variable, so a remove key closes the nest it was wired to.
        foreach (var (slot, nest) in petNests.Index())
            nest.removeKey.OnClick(_ => closeOnePetM(slot));
        Pet_level_up_btn.OnClick(PetLevelUpClick);
        Pet_level_up_btn.RefusesFor(() => PetSynthesis.Refusal(Pet_level_up_m_list), petMergeRefusal);
        Pet_level_up_one_key_btn.OnClick(PetOneKeyClick);
        Pet_level_up_close_btn.OnClick(PetLevelUpCloseBtnClick);
        Pet_level_up_help_btn.OnClick(PetLevelUpHelpClick);
        pet_go_gacha_btn.OnClick(pet_go_gacha_btn_click);
        Pet_level_up_reward_btn.OnClick(PetLevelUpRewardBtnClick);
    }
}
