namespace EmberWilds;

/// <summary>The kinds of monsters on the platforms above the big pit.</summary>
public enum Monster_All_Pb_For_BigPit
{
    dog_for_bigPit,
    flyBat_for_bigPit,
    peopleA_for_bigPit,
    peopleB_for_bigPit,
    worker_for_bigPit,
}
