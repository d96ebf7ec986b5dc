namespace EmberWilds;

/// <summary>Computes every hit of the game.</summary>
/// <remarks>One file for each side that strikes.</remarks>
public static partial class DamageUtil
{
    public static long oneTenRnd(long curDamage) => NotBuilt.Yet<long>();
    public static long powingUpAtkCheck(long curDamage) => NotBuilt.Yet<long>();

    public static DamageObj clacPlayerAtkMonster(V_Monster vMonsterJs, V_Bullet? v_Bullet, float atkRate) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacFollowerAtkMonster(V_Monster vMonsterJs, V_Bullet? v_Bullet, FollowerFightObj followerFightObj_) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacOtherPlayerAtkMonster(V_Monster vMonsterJs, bool isShoot) => NotBuilt.Yet<DamageObj>();

    public static DamageObj clacMonsterAtkPlayer(V_Monster monsterJs, bool isByBoss) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacMonsterAtkFollowerFight(V_Monster monsterJs, FollowerFightObj followerFightObj_) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacMonsterAtkOtherPlayer(V_Monster monsterJs) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacMonsterAtkPlayerBySkill(V_Monster monsterJs, float effect_rate) => NotBuilt.Yet<DamageObj>();

    public static DamageObj clacPlayerAtkDestroy(DestroyObj destroyObj, Destroy_All_Pb pb_name) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacFollowerAtkDestroy(DestroyObj destroyObj, V_Bullet? v_bullet, FollowerFightObj followerFightObj_) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacOtherPlayerAtkDestroy(DestroyObj destroyObj, V_Bullet? v_bullet) => NotBuilt.Yet<DamageObj>();

    public static DamageObj clacPlayerSkill(float damageScale) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacFollowerSkill(float damageScale, FollowerFightObj followerFightObj_) => NotBuilt.Yet<DamageObj>();
    public static DamageObj clacOtherPlayerSkill(float damageScale) => NotBuilt.Yet<DamageObj>();
}
