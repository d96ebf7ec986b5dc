namespace EmberWilds;

/// <summary>The people who do more than stand there and stir.</summary>
public enum NPC_All_Pb
{
    npc_maker = 0,
    npc_guard = 1,
    npc_bussinessman = 2,
    anybody = 3,
    bei_er = 13,
    nv_wang = 18,
    marlo = 19,
    bodo = 21,
    npc_heng_heng = 25,
}
