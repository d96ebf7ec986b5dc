namespace EmberWilds;

/// <summary>Updates the skins of the shelter's facilities as soon as the player changes one.</summary>
public class Map_999_skin_main : Component
{
    /// <summary>In the order of <see cref="SkinGroup"/>.</summary>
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

    /// <summary>This component in the shelter where the player is; null outside the shelter.</summary>
    public static Map_999_skin_main? Here => Registry.CurrentMap?.Object.FindBelow<Map_999_skin_main>();

    public static void ShutPig()
    {
        if (Here?.pig is not { } pig)
            return;
        pig.showTalkIcon(false);
        pig.box?.Enabled = false;
    }

    /// <param name="group">A <see cref="SkinGroup"/>.</param>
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
