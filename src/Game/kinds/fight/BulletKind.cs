namespace EmberWilds;

/// <summary>Plain names for the shots of the player's side.</summary>
public static class BulletKind
{
    public const Player_Bullet_All_Pb Ordinary = Player_Bullet_All_Pb.bullet1;

    /// <summary>Stays where it was fired, and hurts everybody within its reach.</summary>
    public const Player_Bullet_All_Pb ShotgunSpray = Player_Bullet_All_Pb.bullet_ak_penzi;

    /// <summary>The player gets no credit for this shot.</summary>
    public const Player_Bullet_All_Pb BystandersShotgunSpray = Player_Bullet_All_Pb.bullet_penzi_for_npc;

    public const Player_Bullet_All_Pb Beam = Player_Bullet_All_Pb.bullet_light_line;
    public const Player_Bullet_All_Pb OfRevolver = Player_Bullet_All_Pb.bullet_zuo_lun;

    /// <summary>The line that a machine gun draws with some of its shots.</summary>
    public const Player_Bullet_All_Pb MachineGunLine = Player_Bullet_All_Pb.bullet_m249;
    public const Player_Bullet_All_Pb OfAirCannon = Player_Bullet_All_Pb.bullet_kong_qi_pao;

    public const Player_Bullet_All_Pb OfMech = Player_Bullet_All_Pb.bullet_ji_jia_1;
}
