namespace EmberWilds;

/// <summary>The people at home who have actions or sounds of their own.</summary>
public enum NPC_All_Pb
{
    /// <summary>The smith.</summary>
    npc_maker = 0,
    npc_guard = 1,

    /// <summary>The merchant of the camp.</summary>
    npc_bussinessman = 2,

    anybody = 3,

    /// <summary>贝儿, who tastes the old tins.</summary>
    bei_er = 13,

    /// <summary>女王, who cooks.</summary>
    nv_wang = 18,

    /// <summary>马洛, who plays music.</summary>
    marlo = 19,

    /// <summary>The trader.</summary>
    bodo = 21,

    /// <summary>哼哼, who only hums.</summary>
    npc_heng_heng = 25,
}
