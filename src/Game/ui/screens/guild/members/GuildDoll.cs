namespace EmberWilds;

/// <summary>The figure of a guild's member in his own gear.</summary>
public sealed class GuildDoll : Component
{
    private const int GearPictures = 5,
        GearOfOthers = 4;

    public Image body;

    [Count(GearPictures)]
    public Image[] clothes;

    public void Show(string id, GuildLook look)
    {
        if (id == Registry.UserId)
        {
            new Doll(body, clothes).ShowPlayer();
            Object.Active = true;
            return;
        }
        clothes[GearOfOthers].Art = ""; // the profiles of other players name only four pieces
        Object.Active = Registry.Hud.TryDress(
            [.. clothes[..GearOfOthers], body],
            look.Gear,
            look.GearRecords,
            look.Skin
        );
    }
}
