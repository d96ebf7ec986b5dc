/*
 * Decides once, in Start, whether the camp is dressed, so a holiday that begins or ends later
 * changes nothing until the component starts anew.
 */
namespace EmberWilds;

/// <summary>Decorates the camp for a holiday, if the player has a shelter.</summary>
public class Map_998_Jie_Ri_Load : Component
{
    private const string Carols = "game_bg_shengdan";
    private const float CarolsAfterSeconds = 4;

    /// <summary>
    /// Start only switches these on, so they must be inactive beforehand to stay hidden outside the
    /// holiday.
    /// </summary>
    public SceneObject jie_ri_show,
        jie_ri_npc,
        sheng_dan_npc;

    protected override void Start()
    {
        // Both ends of the period count as holiday.
        bool isHoliday =
            Registry.LastServerTime >= Registry.CampDressedFrom
            && Registry.LastServerTime <= Registry.CampDressedUntil;
        if (Registry.Player is not { OwnsShelter: true } || !isHoliday)
            return;
        jie_ri_show.Active = true;
        (Registry.IsChristmas ? sheng_dan_npc : jie_ri_npc).Active = true;
        if (Registry.IsChristmas)
            After(CarolsAfterSeconds, PlayCarols);
    }

    private static void PlayCarols()
    {
        EventSounds.LoadBank(Carols);
        Audio_Util.PlayMusic(Carols);
    }
}
