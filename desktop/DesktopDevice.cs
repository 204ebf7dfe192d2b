using System.Buffers.Binary;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Lumora.Desktop;

/// <summary>The computer the player sits at.</summary>
sealed class DesktopDevice : Device
{
    readonly PlayerFiles _files;
    HttpClient? _web;

    public DesktopDevice(string? folder)
    {
        _files = new(folder ?? DefaultFolder);
        Language = SystemLanguage();
    }

    public static string DefaultFolder =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            ),
            "Lumora"
        );

    public override DateTime Clock => DateTime.Now;
    public override string Language { get; }
    public override PlayerFiles Files => _files;

    /// <summary>Nothing in the game waits for a network: what asks one gets no answer without it, and goes on.</summary>
    public override bool Online => true;

    static unsafe string SystemLanguage()
    {
        var count = 0;
        var all = SDL_GetPreferredLocales(&count);
        var name = "";
        if (all != null && count > 0)
        {
            name = Marshal.PtrToStringUTF8((nint)all[0]->language);
            if (Marshal.PtrToStringUTF8((nint)all[0]->country) is { Length: > 0 } country)
                name += "-" + country;
        }
        SDL_free((nint)all);
        try
        {
            return CultureInfo.GetCultureInfo(name ?? "").Name is { Length: > 0 } known ? known : "en-US";
        }
        catch (CultureNotFoundException)
        {
            return "en-US";
        }
    }

    protected override void ShowPage(Uri address)
    {
        if (!SDL_OpenURL(address.AbsoluteUri))
            Log.Write("Device", $"no browser for {address}: {SDL_GetError()}");
    }

    public override void CopyText(string text) => SDL_SetClipboardText(text);

    // ---------------------------------------------------------------- questions to the network, answered later

    /// <summary>The time goes on while the answer waits for a minimised window to be seen again.</summary>
    public override void AskTime(string server, Action<DateTime?> answer) =>
        Ask(async () => await TimeOf(server) - Clock, behind => answer(Clock + behind));

    public override void AskText(string address, Action<string?> answer) =>
        Ask(
            async () =>
            {
                if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != "https")
                    throw new ArgumentException("not a web address: " + address);
                _web ??= new() { Timeout = TimeSpan.FromSeconds(10), MaxResponseContentBufferSize = 1 << 20 };
                return await _web.GetStringAsync(uri);
            },
            answer
        );

    static void Ask<T>(Func<Task<T>> question, Action<T?> answer) =>
        Task.Run(async () =>
        {
            T? found = default;
            try
            {
                found = await question();
            }
            catch (Exception e)
            {
                Log.Write("Device", "no answer: " + e.Message);
            }
            Scene.Later(() => answer(found));
        });

    /// <summary>Asks a time server for the local time; null when its answer is not one.</summary>
    internal static async Task<DateTime?> TimeOf(string server, int port = 123)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(5));
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        var address = (await Dns.GetHostAddressesAsync(server, AddressFamily.InterNetwork, limit.Token))[0];
        await socket.ConnectAsync(new IPEndPoint(address, port), limit.Token);
        var question = new byte[48];
        question[0] = 0x1B;
        await socket.SendAsync(question, limit.Token);
        var answer = new byte[64];
        var length = await socket.ReceiveAsync(answer, limit.Token);
        return ReadTime(answer.AsSpan(0, length))?.ToLocalTime();
    }

    /// <summary>The time stamp of a whole answer in server mode, in seconds since 1900 and their 32-bit fraction; the count begins anew in 2036.</summary>
    internal static DateTime? ReadTime(ReadOnlySpan<byte> answer)
    {
        if (answer.Length != 48 || (answer[0] & 7) != 4)
            return null;
        ulong seconds = BinaryPrimitives.ReadUInt32BigEndian(answer[40..]),
            fraction = BinaryPrimitives.ReadUInt32BigEndian(answer[44..]);
        if (seconds == 0 && fraction == 0)
            return null;
        if (seconds < 1u << 31)
            seconds += 1ul << 32;
        return new DateTime(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMilliseconds(
            seconds * 1000 + fraction * 1000 / (1ul << 32)
        );
    }
}
