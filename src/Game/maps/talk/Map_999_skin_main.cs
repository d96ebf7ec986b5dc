namespace EmberWilds;

/// <summary>Knows the shelter's facilities that have looks, so that a new one is worn at once.</summary>
public class Map_999_skin_main : Component
{
    /// <summary>In the order of <see cref="SkinGroup"/>, which says what each one is.</summary>
    public M_Can_Talk science,
        motor,
        npc_maker,
        shop,
        base_city,
        rank,
        stone_level_up,
        sleep,
        pig,
        mail,
        rock_level_up;

    /// <summary>Null outside the shelter.</summary>
    public static Map_999_skin_main? Here => Registry.CurrentMap?.Object.FindBelow<Map_999_skin_main>();

    /// <summary>A visitor may open the piggy bank once.</summary>
    public static void ShutPig()
    {
        if (Here?.pig is not { } pig)
            return;
        pig.showTalkIcon(false);
        pig.box?.Enabled = false;
    }

    /// <param name="group">A <see cref="SkinGroup"/>; the points stand in their order.</param>
    public void updateSkinNow(int group)
    {
        M_Can_Talk[] points =
        [
            science,
            motor,
            npc_maker,
            shop,
            base_city,
            rank,
            stone_level_up,
            sleep,
            pig,
            mail,
            rock_level_up,
        ];
        points.ElementAtOrDefault(group - 1)?.updateSkin();
    }
}
