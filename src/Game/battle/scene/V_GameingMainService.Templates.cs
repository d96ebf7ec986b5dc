namespace EmberWilds;

public partial class V_GameingMainService
{
    public SceneObject[] effectObjects = [],
        deadBodyArr = [],
        mapFlyFogArr = [];

    public SceneObject monster_hurt_blood_green_pb;

    /// <summary>
    /// The templates that all maps share. Each goes into the field of the registry that has its name.
    /// </summary>
    public SceneObject[] sharedTemplates = [];

    private void ShareTemplates()
    {
        Registry.NamedEffects = effectObjects;
        Registry.deadBodyArr = deadBodyArr;
        Registry.Weather = mapFlyFogArr;
        Registry.InfectedBlood = monster_hurt_blood_green_pb;
        foreach (var template in sharedTemplates)
        {
            if (typeof(Registry).GetField(template.Name) is { } field)
                field.SetValue(null, template);
            else
                Log.Error($"the registry has no place for the template \"{template.Name}\"");
        }
    }
}
