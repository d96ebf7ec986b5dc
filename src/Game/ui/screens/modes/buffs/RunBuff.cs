using System.Globalization;

namespace EmberWilds;

/// <summary>The picture and the description of a buff that is picked during a run.</summary>
public static class RunBuff
{
    [PictureName]
    public static string Icon([CheckedWith("1..26")] int icon) => $"Res_Texture/skill_icon/{icon}";

    public static string Description(GDEJiXianBuffRootData buff) =>
        LangUtil.getStr(buff.desc, (buff.value_float * 100).ToString("0.##", CultureInfo.InvariantCulture));
}
