/*
 * Turns a typed text into a channel and a name, and logs that account in by filling the Registry
 * and reporting a device. Read reports bad input through Fault instead of throwing. Use doesn't
 * look at Fault, so a caller has to check it first.
 */
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace EmberWilds;

/// <summary>An account that a tester types: a name, or channel and name with "_" between them.</summary>
public readonly record struct TypedAccount(string Channel, string Name, string Fault = "")
{
    private const int LeastBytes = 4,
        GrownUp = 33;

    private const string OwnChannel = "brenmar";

    /// <summary>The game's name at the platform.</summary>
    private const string GameAtPlatform = "zqmb";

    public static TypedAccount Read(string text)
    {
        // Counts UTF-8 bytes, not characters: "abc" has 3 and is refused, while two Chinese
        // characters have 6 and pass.
        if (Encoding.UTF8.GetByteCount(text) < LeastBytes)
            return new(Channel: "", Name: "", Fault: "最少4个英文字符");
        if (text == PlayerName.None)
            return new(Channel: "", Name: "", Fault: "无效名称");
        // "a_b_c" gives channel "a" and name "b", and the rest is dropped. Without "_" the whole
        // text is the name.
        return text.Split('_') is [var channel, var name, ..]
            ? new(text.Contains(OwnChannel) ? ShopChannel.Own : channel, name)
            : new(ShopChannel.Own, text);
    }

    public void Use()
    {
        (Registry.ChannelNumber, Registry.PlatformAccountId, Registry.PlatformToken) = (Channel, Name, "");
        (Registry.LoginIsValidated, Registry.GameAtPlatform, Registry.playerAge) = (
            "false",
            GameAtPlatform,
            GrownUp
        );
        // Goes out as both mac and imei, so two accounts typed on one machine report the same
        // device.
        string device = Environment.MachineName;
        SDK_CallBack.GetDeviceInfoCallBack(
            JsonSerializer.Serialize(
                new Dictionary<string, string>
                {
                    ["channel"] = Channel,
                    ["osVer"] = RuntimeInformation.OSDescription,
                    ["terminInfo"] = RuntimeInformation.OSArchitecture.ToString(),
                    ["mac"] = device,
                    ["imei"] = device,
                    ["oaid"] = "",
                }
            )
        );
    }
}
