using EmberWilds;

namespace ContentBuild.Data.Balance;

/// <summary>
/// The hero that a usual player has at a level, put together from the tables with the game's own growth rules.
/// What he owns by then stands in the curves that begin with "own_".
/// </summary>
public sealed class Hero
{
    private const int FirstPetLevel = 3;

    private readonly IReadOnlyDictionary<string, Table> _tables;
    private readonly Curves _curves;
    private readonly int _level;
    private double _attack, _defence, _health;

    public Hero(IReadOnlyDictionary<string, Table> tables, Curves curves, int level)
    {
        (_tables, _curves, _level) = (tables, curves, level);
        var row = tables["Player"].Find($"level{level}")!;
        Add(row.Number("atk"), row.Number("def"), row.Number("hp"));
        AddGear();
        AddPets();
        AddMech();
        AddKitsAndTools();
        double other = Own("other_attack");
        Add(other, other / 10, 3.75 * other);
        double share = 1 + Own("share");
        Attack = _attack * share;
        Defence = _defence * share;
        Health = _health * share;
        Hit = Attack * (1 + (Weapon.Number("crticalRate_float") + Own("critical")) * (Consts.const_player_crtical_damage_rate + Own("critical_damage")));
    }

    public double Attack { get; }
    public double Defence { get; }
    public double Health { get; }

    /// <summary>One shot with critical hits averaged in.</summary>
    public double Hit { get; }

    public double SecondsAShot => Math.Max(0.17, Weapon.Number("waitSpeed"));

    public double Power => Health + 3.75 * Attack + 37.5 * Defence;

    private Record Weapon => Piece(_level < 10 ? "usp1" : "ak1");

    private void AddGear()
    {
        double grown = 1 + Sum(Consts.const_eq_break_up_rate_arr, (int)Own("gear_break")) + Own("gear_bonus");
        foreach (var piece in (Record[])[Weapon, .. Consts.allEqKey.Split('|').Select(Piece)])
            Add(piece.Number("atk") * ByRarity(Consts.atkProRef) * grown,
                piece.Number("def") * ByRarity(Consts.defProRef) * grown,
                piece.Number("hp") * ByRarity(Consts.hpProRef) * grown);
    }

    /// <summary>Slots fill with two pets for attack, one for health and one for defence.</summary>
    private void AddPets()
    {
        double grown = 1 + Sum(Consts.const_pet_break_up_rate_arr, (int)Own("pet_break")) + Consts.const_pet_star_up_rate_arr[(int)Own("pet_star")] + Own("gear_bonus");
        int slots = Consts.pet_open_lv.Count(open => open <= _level);
        double attack = Consts.pet_rarity_atk_lv_up_grow * _level * ByRarity(Consts.atkProRef) * grown;
        if (slots >= 1 && _level >= FirstPetLevel) Add(attack, 0, 0);
        if (slots >= 2) Add(0, 0, Consts.pet_rarity_hp_lv_up_grow * _level * ByRarity(Consts.hpProRef) * grown);
        if (slots >= 3) Add(attack, 0, 0);
        if (slots >= 4) Add(0, Consts.pet_rarity_def_lv_up_grow * _level * ByRarity(Consts.defProRef) * grown, 0);
    }

    private void AddMech()
    {
        double bonus = 1 + Own("gear_bonus"), mech = Own("mech_level"), wing = Own("wing_level");
        if (_level >= Consts.const_ji_jia_open_level)
            Add(2 * Consts.ji_jia_atk_lv_up_grow * mech * ByRarity(Consts.atkProRef) * bonus,
                2 * Consts.ji_jia_def_lv_up_grow * mech * ByRarity(Consts.defProRef) * bonus,
                2 * Consts.ji_jia_hp_lv_up_grow * mech * ByRarity(Consts.hpProRef) * bonus);
        // Each of the three wings gives one value whole and a fifth of the others.
        if (_level >= Consts.const_wing_open_level)
            Add(1.4 * Consts.wing_atk_lv_up_grow * wing * ByRarity(Consts.atkProRef) * bonus,
                1.4 * Consts.wing_def_lv_up_grow * wing * ByRarity(Consts.defProRef) * bonus,
                1.4 * Consts.wing_hp_lv_up_grow * wing * ByRarity(Consts.hpProRef) * bonus);
    }

    /// <summary>Tools come from the secret realm, in the order saw, fire, turret and trap.</summary>
    private void AddKitsAndTools()
    {
        double grown = Own("tool_level") - 1;
        int tools = _level < Consts.mi_jing_open_level ? 0 : Consts.const_body_tool_open_level_arr.Count(open => open <= _level);
        if (tools >= 1) Add(ByRarity(Consts.atkProRef) * (Consts.body_tool_init_atk + Consts.body_tool_init_atk_grow_val * grown), 0, 0);
        if (tools >= 2) Add(0, ByRarity(Consts.defProRef) * (Consts.body_tool_init_def + Consts.body_tool_init_def_grow_val * grown), 0);
        if (tools >= 3) Add(0, 0, (tools - 2) * ByRarity(Consts.hpProRef) * (Consts.body_tool_init_hp + Consts.body_tool_init_hp_grow_val * grown));
        if (_level >= Consts.const_kit_open_level)
            Add(ByRarity(Consts.atkProRef) * (Consts.kit_init_atk + Consts.kit_init_atk_grow_val * grown),
                ByRarity(Consts.defProRef) * (Consts.kit_init_def + Consts.kit_init_def_grow_val * grown),
                ByRarity(Consts.hpProRef) * (Consts.kit_init_hp + Consts.kit_init_hp_grow_val * grown));
    }

    /// <summary>The piece of a family that one wears at this level: that of the last full ten levels.</summary>
    private Record Piece(string family)
    {
        int level = _level < 5 ? family is "usp1" ? 1 : 4 : _level < 10 ? 5 : Math.Min(_level / 10 * 10, 240);
        return _tables["Equip"].Find($"eq_{family}_{level}_1")!;
    }

    private void Add(double attack, double defence, double health)
    {
        _attack += attack;
        _defence += defence;
        _health += health;
    }

    private double Own(string what) => _curves.At("own_" + what, [_level]).AsNumber;

    /// <summary>Pieces get better one by one, so a rarity of 5.5 counts half of each.</summary>
    private double ByRarity(float[] factors)
    {
        double rarity = Own("rarity");
        int lower = (int)rarity;
        return double.Lerp(factors[lower - 1], factors[Math.Min(lower, factors.Length - 1)], rarity - lower);
    }

    private static double Sum(float[] steps, int reached) => steps[1..(reached + 1)].Sum();
}
