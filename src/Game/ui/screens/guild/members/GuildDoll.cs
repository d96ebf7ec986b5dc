namespace EmberWilds;

/// <summary>Somebody of the guild in his own gear; nobody where the gear is damaged.</summary>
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
        clothes[GearOfOthers].Art = ""; // their profiles tell of no more
        Object.Active = Registry.Hud.TryDress(
            [.. clothes[..GearOfOthers], body],
            look.Gear,
            look.GearRecords,
            look.Skin
        );
    }
}
