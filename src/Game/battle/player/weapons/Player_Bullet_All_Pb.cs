namespace EmberWilds;

/// <summary>The kinds of shots of the player's side.</summary>
public enum Player_Bullet_All_Pb
{
    bullet1,

    /// <summary>The spray of a shotgun.</summary>
    bullet_ak_penzi,

    /// <summary>A crossbow's bolt.</summary>
    bullet_ak_jian,

    /// <summary>The shotgun spray of a person of the story. The player gets no credit for its hits.</summary>
    bullet_penzi_for_npc,
    bullet_light_line,

    /// <summary>The bullet of a revolver.</summary>
    bullet_zuo_lun,

    /// <summary>The line that a machine gun draws with some of its shots.</summary>
    bullet_m249,

    /// <summary>The shot of an air cannon.</summary>
    bullet_kong_qi_pao,

    /// <summary>A bullet of the mech's salvo.</summary>
    bullet_ji_jia_1,
}
