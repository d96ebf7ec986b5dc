namespace EmberWilds;

/// <summary>The pet centre: all windows for pets except the one in which they are deployed.</summary>
public partial class V_PET_SYS_UI : Component
{
    public const string LockedPet = "该宠物锁定状态，请先解锁";

    protected override void Awake()
    {
        WireDraws();
        WireSynthesis();
        WireLevelUp();
        WireStars();
        WireBreak();
        WireLooks();
        WirePicker();
    }

    protected override void Update()
    {
        if (_secondBeat.Tick(Clock) && Pet_gacha_main.Active)
            _draw.Tick();
    }

    /// <summary>Takes all these pets from the bag and out of the shelter, or none of them.</summary>
    private static bool GiveUp(IReadOnlyList<CollectObj> pets)
    {
        if (pets.Any(pet => pet.IsLocked))
            Announce.Toast(LockedPet);
        if (pets.Any(pet => pet.IsWorn) || !Feed.Take(pets))
            return false;
        foreach (var pet in pets)
            Hub.Here?.hideOnePet(pet);
        return true;
    }

    /// <param name="topic">A <see cref="HelpTopic"/>.</param>
    private static void Explain(int topic) => Registry.RewardWindows.ShowHelp(topic);
}
