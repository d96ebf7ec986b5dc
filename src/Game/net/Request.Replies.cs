/*
 * Decides what becomes of a request's promise once its reply is in. Hear ends the promise when the
 * server wasn't reached, posts the request again after a bad status, and gives a good reply to
 * Understand. That method deciphers it, lets Refusals.Show handle a refusal, and otherwise sets
 * the game's clock before it resolves the promise with the member "data".
 */
using System.Net;
using System.Text.Json;
using EmberWilds.Wire;

namespace EmberWilds;

public static partial class Request
{
    /// <summary>
    /// Counts repeats after the first send, so the promise fails at the 12th bad reply.
    /// </summary>
    private const int MostRetries = 11;

    public static bool IsServerDistrusted { get; private set; }

    /// <summary>Whether the server's certificate isn't valid on the date that this machine's clock shows.</summary>
    public static bool IsServerOutOfDate { get; private set; }

    private static void Hear(Message message, WebReply reply)
    {
        if (!reply.HasReachedServer)
        {
            (IsServerDistrusted, IsServerOutOfDate) = (reply.IsDistrusted, reply.IsOutOfDate);
            Log.Warn($"{message.Address}: {reply.Problem}");
            message.Promise.EndUnreached();
            CountTimeOut();
            return;
        }
        EndNetworkWait();
        if (reply.IsGood)
            Understand(message.Promise, reply);
        else if (message.retryTimes++ < MostRetries)
            Post(message);
        else
            message.Promise.Fail(
                new HttpRequestException(
                    $"[vorn]Request max retry end 。。。。{reply.Status} {reply.Text}",
                    inner: null,
                    (HttpStatusCode)reply.Status
                )
            );
    }

    private static void Understand(Promise<JsonElement> promise, WebReply reply)
    {
        JsonElement data;
        try
        {
            string text = WebUtility.UrlDecode(
                AESEncryption.Cipher.FromBody(reply.Text, WireCipher.KeyOf(reply.Header(WireCipher.KeyHeader)))
            );
            if (Build_Set.is_open_log)
                Log.Note($"通信成功返回:{Secrets.Hide(text)}");
            data = JsonSerializer.Deserialize<JsonElement>(text);
            string code = data.GetProperty("code").ToString();
            if (code != RefusalCode.None)
            {
                // When Show returns true, the promise stays unsettled and the sender hears
                // nothing. Otherwise it fails, and the sender finds the code in the inner
                // exception's message.
                if (!Refusals.Show(code, data))
                    promise.Fail(new Exception("serverCode", new Exception(code)));
                return;
            }
        }
        catch (Exception error)
        {
            promise.Fail(new FormatException($"[vorn]Request callback error 2 :{error.Message}", error));
            return;
        }
        try
        {
            data = data.GetProperty("data");
            SetClock(data.Number("time"));
        }
        catch (Exception error)
        {
            promise.Fail(new FormatException($"[vorn]Request callback error 1 :{error.Message}", error));
            return;
        }
        promise.Resolve(data);
    }

    private static void SetClock(long seconds)
    {
        // Seal adds this to the machine's time. With the server at 1000 and the machine at 940 it
        // is 60, so a request sent at 950 is stamped 1010.
        server_time_offset = seconds - MachineTime;
        var now = Registry.LastServerTime = Registry.ServerNow = ClacUtil.intToTime(seconds);
        // Days drops the part of a day: 30 hours after the start give 1 + 1, the second day.
        Registry.ServerDay = (now - Registry.ServerFirstDay).Days + 1;
        Registry.RegionDay = (now - Registry.RegionOpenedAt).Days + 1;
        Registry.PlayerDay = (now - Registry.PlayerFirstDay).Days + 1;
    }
}
